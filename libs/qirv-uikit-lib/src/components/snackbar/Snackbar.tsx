import { type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import { useAutoPlayPause } from '@tivra-uikit/components/motion/useAutoPlayPause';
import { useRoomForText, useRowWrap } from '@tivra-uikit/utils/largerText';

import { testId } from '../../testId';
import { useTheme } from '../../theme';
import { Text, View, type ViewProps } from '../primitives';
import { SnackbarClose } from './SnackbarClose';
import { SnackbarDefaultIcon } from './SnackbarDefaultIcon';
import { SnackbarRightAction } from './SnackbarRightAction';
import { getSnackbarTextColor } from './snackbarStyles';
import { SnackbarType, type SnackbarConfig } from './snackbarTypes';
import { SwipeableSnackbarWrapper } from './SwipeableSnackbarWrapper';
import { useSnackbarAnimations } from './useSnackbarAnimations';
import { useSnackbarHandler } from './useSnackbarHandler';

const defaultConfig: SnackbarConfig = {
  fromBottom: false,
  spacingFromBottom: 0,
  permanent: false,
  numberOfLines: 3,
};

export interface SnackbarProps extends Omit<ViewProps, 'id' | 'children'> {
  /** The message. */
  children?: ReactNode;
  type?: SnackbarType;
  config?: SnackbarConfig;
  leftComponent?: ReactElement | null;
  rightComponent?: ReactElement | null;
  isSmall?: boolean;
  /** Without an id, it never closes by itself. */
  id?: number;
  onPress?: () => void;
  label?: string;
  onClose?: () => void;
}

/** A single snackbar; only rendered by the two managers. */
export function Snackbar({
  children,
  type,
  config = defaultConfig,
  leftComponent,
  rightComponent,
  isSmall = false,
  id,
  onPress,
  label,
  onClose,
  ...rest
}: SnackbarProps) {
  const { fontSize, lineHeight, spacing } = useTheme();
  const rowWrap = useRowWrap();
  const roomForText = useRoomForText();
  const { translateState, translateStyleAnimated, textStyleAnimated } = useSnackbarAnimations(
    isSmall,
    config,
  );
  const hasAction = type === SnackbarType.Archive || Boolean(rightComponent);
  const { isSuspended, interactionProps } = useAutoPlayPause(hasAction);
  const { handleType, closeSnackbar, handleSwipeSnackbar, isLeaving } = useSnackbarHandler(
    translateState,
    { id, type, onClose },
    config,
    isSuspended,
  );

  function handleControlPress() {
    if (isLeaving.current) return;
    onPress?.();
    closeSnackbar(id);
  }

  const defaultControl =
    type === SnackbarType.Archive ? (
      <SnackbarRightAction
        type={type}
        label={label}
        onPress={handleControlPress}
        onDismiss={() => closeSnackbar(id)}
      />
    ) : (
      <SnackbarClose type={type} onPress={handleControlPress} />
    );

  const bar = (
    <View
      testID={testId('snackbar')}
      flexDirection="row"
      flexWrap={rowWrap}
      borderRadius="radii100"
      style={[styles.shadow, handleType.containerStyle]}
      {...rest}
    >
      <View
        {...roomForText}
        flexDirection="row"
        alignItems="center"
        justifyContent={isSmall ? 'center' : 'flex-start'}
        padding="spacing150"
      >
        {leftComponent ?? (
          <SnackbarDefaultIcon
            svg={handleType.svg}
            highlightedIconContainerStyle={handleType.highlightedIconContainerStyle}
          />
        )}
        <Animated.View
          style={[
            styles.message,
            { marginLeft: spacing.spacing100 },
            textStyleAnimated,
            isSmall && styles.collapsed,
          ]}
        >
          <Text
            role="alert"
            color={getSnackbarTextColor(type)}
            fontSize={fontSize.fontSize85}
            lineHeight={lineHeight.lineHeight85}
            numberOfLines={isSmall ? 1 : config.numberOfLines}
            weight="regular"
            // A permanent snackbar must not cover the page with large text.
            maxFontSizeMultiplier={config.permanent ? 1.3 : undefined}
            style={config.textStyle}
          >
            {children}
          </Text>
        </Animated.View>
      </View>
      {!isSmall && (rightComponent ?? defaultControl)}
    </View>
  );

  return (
    <Animated.View
      {...interactionProps}
      style={[styles.container, { marginHorizontal: spacing.spacing150 }, translateStyleAnimated]}
    >
      {config.permanent ? (
        bar
      ) : (
        <SwipeableSnackbarWrapper
          onSwipe={() => {
            if (id !== undefined) handleSwipeSnackbar(id);
          }}
        >
          {bar}
        </SwipeableSnackbarWrapper>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', left: 0 },
  message: { flexShrink: 1 },
  collapsed: { width: 0, marginLeft: 0 },
  shadow: { boxShadow: '0 4px 10px rgba(0, 0, 0, 0.15)' },
});
