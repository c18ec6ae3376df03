import { memo, useContext } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLocalization } from '@/core/localization';
import { usePageFooter } from '@/shared/hooks/usePageFooter';
import { Button, useScreenSpacing, View } from '@qirv-uikit';
import { ControlLabelsContext, useTheme } from '@tivra-uikit';

import { CustomKeyboardTile } from './CustomKeyboardTile';

const rows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];

const backspace =
  '<svg width="23" height="18" viewBox="0 0 23 18" fill="none" stroke="#333333" ' +
  'stroke-width="2" stroke-linecap="round" stroke-linejoin="round">' +
  '<path d="M8 1.5h11.5a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2H8L1.5 9zM11.5 6l6 6M17.5 6l-6 6"/></svg>';

export interface CustomKeyboardProps {
  /** The amount typed so far. The component is controlled. */
  value: string;
  /** Called with the new amount after each key. */
  onValue: (value: string) => void;
  onPress?: () => void;
  /** Layout of the keys, without the button. */
  onLayout?: (event: LayoutChangeEvent) => void;
  disableCTA?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  disableShadow?: boolean;
  labelCTA?: string;
  loadingCta?: boolean;
  commaTile?: boolean;
}

/** Keypad for amounts with a submit button, instead of the system's keyboard. */
export const CustomKeyboard = memo(function CustomKeyboard({
  value,
  onValue,
  onPress,
  onLayout,
  disableCTA = false,
  containerStyle,
  disableShadow = false,
  labelCTA,
  loadingCta = false,
  commaTile = false,
}: CustomKeyboardProps) {
  const { i18n } = useLocalization();
  const { colors, spacing } = useTheme();
  const { clear } = useContext(ControlLabelsContext);
  const { bottom } = useSafeAreaInsets();
  const { margin } = useScreenSpacing();
  const append = (label = '') => onValue(value + label);

  return (
    <View
      onLayout={usePageFooter()}
      width="100%"
      backgroundColor="white"
      style={[
        !disableShadow && { boxShadow: `0px -4px 16px ${colors.purple900}10` },
        containerStyle,
      ]}
    >
      <View testID="tivra-custom-keyboard-view" onLayout={onLayout} marginVertical="spacing150">
        {rows.map((row) => (
          <View key={row[0]} flexDirection="row">
            {row.map((digit) => (
              <CustomKeyboardTile key={digit} label={digit} onPress={append} />
            ))}
          </View>
        ))}
        <View flexDirection="row">
          <CustomKeyboardTile label={commaTile ? ',' : undefined} onPress={append} />
          <CustomKeyboardTile label="0" onPress={append} />
          <CustomKeyboardTile
            icon={backspace}
            iconLabel={clear}
            onPress={() => onValue(value.slice(0, -1))}
          />
        </View>
      </View>
      <View style={{ paddingHorizontal: margin, paddingBottom: bottom + spacing.spacing150 }}>
        <Button
          testID="tivra-custom-keyboard-cta"
          label={labelCTA ?? i18n.t('calculatorByAmount.labelCTA')}
          onPress={onPress}
          isLoading={loadingCta}
          disable={disableCTA}
        />
      </View>
    </View>
  );
});
