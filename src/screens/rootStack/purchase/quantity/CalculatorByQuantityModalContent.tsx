import { Pressable, StyleSheet, View } from 'react-native';

import { useLocalization } from '@/core/localization';
import { CloseButton } from '@/shared/components';
import { pressedProps, Text, useTheme } from '@tivra-uikit';

import { MAX_QUANTITY } from './quantityRules';

const COLUMNS = 4;

interface CalculatorByQuantityModalContentProps {
  labelQuantity: string[];
  quantitySelected: string;
  handleQuantity: (quantity: number) => void;
  handleIcon: () => void;
}

/** Picks the quantity of one ticket. */
export function CalculatorByQuantityModalContent({
  labelQuantity,
  quantitySelected,
  handleQuantity,
  handleIcon,
}: CalculatorByQuantityModalContentProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  // Pads the last row to a full set of columns.
  const fillers = (COLUMNS - (labelQuantity.length % COLUMNS)) % COLUMNS;
  return (
    <View style={styles.content}>
      <CloseButton onPressClose={handleIcon} />
      <Text variant="titleMd" role="heading">
        {i18n.t('calculatorByQuantity.bottomSheetModal.title')}
      </Text>
      <Text color="neutralForegroundPowerful">
        {i18n.t('calculatorByQuantity.bottomSheetModal.subTitle', { value: MAX_QUANTITY })}
      </Text>
      <View style={styles.grid}>
        {labelQuantity.map((quantity, index) => {
          const isSelected = quantity === quantitySelected && quantity !== '0';
          return (
            <View key={quantity} style={styles.cell}>
              <Pressable
                testID={`tivra-quantity-${quantity}`}
                role="button"
                {...pressedProps(isSelected)}
                onPress={() => handleQuantity(index)}
                style={[
                  styles.choice,
                  isSelected
                    ? {
                        borderWidth: 2,
                        borderColor: colors.grey800,
                        backgroundColor: colors.grey100,
                      }
                    : { borderWidth: 1, borderColor: colors.grey200 },
                ]}
              >
                <Text variant={isSelected ? 'bodyPlumpMd' : 'bodyNormalMd'}>{quantity}</Text>
              </Pressable>
            </View>
          );
        })}
        {Array.from({ length: fillers }, (_, index) => (
          <View key={index} style={styles.cell} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, marginTop: 8 },
  cell: { width: `${100 / COLUMNS}%`, padding: 4 },
  choice: { height: 48, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
});
