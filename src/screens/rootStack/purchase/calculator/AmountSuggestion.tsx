import { Pressable } from 'react-native';

import { tapLightly } from '@/platform/haptics';
import { formatMoney, isPositive, type Money } from '@/shared/format';
import { Text, useTheme, View } from '@tivra-uikit';

export interface AmountSuggestionProps {
  amount: Money | null | undefined;
  onPress: (value: string) => void;
}

/** A nearest available amount. Takes up its space even without one, to keep the input centred. */
export function AmountSuggestion({ amount, onPress }: AmountSuggestionProps) {
  const { colors } = useTheme();
  const value = amount?.value;
  if (!value || !isPositive(amount)) return <View flex={1} />;

  function select(selected: string) {
    onPress(selected);
    tapLightly();
  }

  return (
    <View flex={1} alignItems="center">
      <Pressable
        testID="tivra-amount-suggestion"
        role="button"
        onPress={() => select(value)}
        style={({ pressed }) => ({
          minHeight: 44,
          minWidth: 56,
          paddingHorizontal: 10,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: 22,
          borderWidth: 1,
          borderColor: colors.purple500,
          backgroundColor: pressed ? colors.purple100 : colors.neutralBackgroundBase,
        })}
      >
        <Text variant="bodyPlumpMd" color="purple500" numberOfLines={1} maxFontSizeMultiplier={1.2}>
          {formatMoney(amount)}
        </Text>
      </Pressable>
    </View>
  );
}
