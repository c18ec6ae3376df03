import type { PressableProps } from 'react-native';

import { Icon } from '../../primitives/Icon';
import { View } from '../../primitives/View';
import { BaseControl } from '../BaseControl';

export interface FileUploaderActionProps extends Pick<PressableProps, 'aria-label'> {
  /** An SVG document; `aria-label` says what it does. */
  icon: string;
  onPress?: () => void;
}

export function FileUploaderAction({ icon, onPress, ...rest }: FileUploaderActionProps) {
  return (
    <BaseControl role="button" borderRadius="buttonMedium" onPress={() => onPress?.()} {...rest}>
      <View
        padding="150"
        borderWidth={1}
        borderRadius="buttonMedium"
        borderColor="buttonNeutralSecondaryBorderDefault"
        backgroundColor="buttonNeutralSecondaryBackgroundDefault"
        alignItems="center"
        justifyContent="center"
      >
        <Icon svg={icon} size={20} color="buttonNeutralSecondaryForegroundDefault" />
      </View>
    </BaseControl>
  );
}
