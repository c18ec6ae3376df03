import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ControlPressable, Text, View } from '@tivra-uikit';

interface PaymentOptionProps {
  title: string;
  caption?: string;
  isSelected: boolean;
  onSelect: () => void;
  /** Controls beside the title, such as delete. Pressing them does not select the card. */
  actions: ReactNode;
  children?: ReactNode;
  testID: string;
}

/** A bank card to select, or the form for a new one. */
export const PaymentOption = ({
  title,
  caption,
  isSelected,
  onSelect,
  actions,
  children,
  testID,
}: PaymentOptionProps) => (
  <View
    borderRadius="medium"
    borderWidth={1}
    borderColor={isSelected ? 'interactiveOutlineBalanced' : 'neutralOutlineLow'}
    backgroundColor={isSelected ? 'interactiveBackgroundMinor' : 'neutralBackgroundBase'}
  >
    <View flexDirection="row" alignItems="center" gap="100" padding="200">
      <View flex={1} gap="50" aria-hidden>
        <Text variant="bodyPlumpMd" numberOfLines={1}>
          {title}
        </Text>
        {caption && (
          <Text variant="bodyNormalSm" color="neutralForegroundPowerful">
            {caption}
          </Text>
        )}
      </View>
      <ControlPressable
        testID={testID}
        role="radio"
        aria-checked={isSelected}
        aria-label={[title, caption].filter(Boolean).join(', ')}
        onPress={onSelect}
        style={StyleSheet.absoluteFill}
      />
      {actions}
    </View>
    {children}
  </View>
);
