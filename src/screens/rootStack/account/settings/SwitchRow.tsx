import type { ReactNode } from 'react';

import { SwitchV2, View } from '@qirv-uikit';
import { Text } from '@tivra-uikit';

interface SwitchRowProps {
  /** The switch's accessibility label. */
  label: string;
  /** Replaces the visible label, e.g. with formatted text. */
  children?: ReactNode;
  isOn: boolean;
  isDisabled?: boolean;
  onPress: (isOn: boolean) => void;
}

export function SwitchRow({ label, children, isOn, isDisabled, onPress }: SwitchRowProps) {
  return (
    <View flexDirection="row" alignItems="center" gap="spacing200">
      <View flex={1}>{children ?? <Text variant="bodyM1">{label}</Text>}</View>
      <SwitchV2 aria-label={label} checked={isOn} disabled={isDisabled} handlePress={onPress} />
    </View>
  );
}
