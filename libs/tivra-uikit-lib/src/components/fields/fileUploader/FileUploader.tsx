import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Icon } from '../../primitives/Icon';
import { Text } from '../../primitives/Text';
import { View } from '../../primitives/View';
import { BaseControl } from '../BaseControl';
import { errorIcon } from '../icons';
import { UploaderContent } from './UploaderContent';
import { canUpload, uploaderColors, uploaderState, type UploadProgress } from './uploaderState';

export interface FileUploaderProps extends UploadProgress {
  label?: string;
  /** Rendered to the right of the label. */
  labelComponent?: ReactElement;
  uploadIcon?: ReactElement;
  uploadLabel?: string;
  uploadDescription?: string;
  onUploadPress?: () => void;
  uploadingIcon?: ReactElement;
  uploadingLabel?: string;
  fileIcon?: ReactElement;
  fileDescription?: string;
  primaryAction?: ReactElement;
  secondaryAction?: ReactElement;
  successUploadIcon?: ReactElement;
  successUploadLabel?: string;
}

/** Shows the status of a file. The caller picks and uploads it. */
export function FileUploader(props: FileUploaderProps) {
  const { label, labelComponent, isDisabled, errorMessage, onUploadPress } = props;
  const state = uploaderState(props);
  const colors = uploaderColors(props);
  const box = (
    <View
      minHeight={84}
      paddingVertical="100"
      borderWidth={1}
      borderRadius="inputDefault"
      borderColor={colors.border}
      backgroundColor={colors.fill}
      paddingHorizontal="200"
      justifyContent="center"
    >
      <Animated.View key={state} entering={FadeIn} style={styles.content}>
        <UploaderContent {...props} state={state} />
      </Animated.View>
    </View>
  );
  return (
    <View gap="50" alignItems="stretch">
      {label ? (
        <View flexDirection="row" alignItems="center" gap="50">
          <Text variant="bodyNormalSm" color={isDisabled ? 'grey600' : undefined}>
            {label}
          </Text>
          {labelComponent}
        </View>
      ) : null}
      {canUpload(props) ? (
        <BaseControl role="button" borderRadius="inputDefault" onPress={() => onUploadPress?.()}>
          {box}
        </BaseControl>
      ) : (
        box
      )}
      {errorMessage ? (
        <View flexDirection="row" alignItems="center" gap="50" paddingTop="50">
          <Icon svg={errorIcon} size={16} color="inputForegroundHelper-textError" />
          <Text
            role="alert"
            variant="bodyNormalSm"
            color="inputForegroundHelper-textError"
            flexShrink={1}
          >
            {errorMessage}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
