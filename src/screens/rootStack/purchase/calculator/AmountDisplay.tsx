import { useWindowDimensions } from 'react-native';

import { useLocalization } from '@/core/localization';
import { formatMoney, formatMoneyWithoutCurrency, isPositive, type Money } from '@/shared/format';
import { type ColorName, Text, View } from '@tivra-uikit';

import type { Bounds, Suggestions } from './amountRules';
import { AmountSuggestion } from './AmountSuggestion';
import { Caret } from './Caret';
import type { Refusal } from './getRefusal';

/** Room for the suggestions on both sides, with their margins. */
const SUGGESTIONS_WIDTH = 2 * (16 + 76);

const LINE_HEIGHT = 1.15;

/** The largest font size that fits between the suggestions. A digit is 0.62 em wide. */
const getFontSize = (digits: number, width: number, maxSize: number) =>
  Math.round(Math.min(maxSize, (width - SUGGESTIONS_WIDTH) / (0.62 * digits + 1.2)));

/** A fixed offset, so that the amount stays put while the card below it changes height. */
const getTopPadding = (height: number) => Math.max(8, (height - 640) * 0.45);

/** A shop may have both limits, one of them or none. */
function describeBounds({ minPrice, maxPrice }: Bounds): string {
  const min = formatMoney(minPrice);
  const max = formatMoney(maxPrice);
  return [min && `Min. ${min}`, max && `Max. ${max}`].filter(Boolean).join(' • ');
}

export interface AmountDisplayProps extends Suggestions {
  amount: Money;
  bounds: Bounds;
  refusal?: Refusal;
  onSuggestion: (value: string) => void;
}

/** The amount being typed, between the nearest available ones. */
export function AmountDisplay({
  amount,
  bounds,
  refusal,
  inferiorAmount,
  superiorAmount,
  onSuggestion,
}: AmountDisplayProps) {
  const { i18n } = useLocalization();
  const isEmpty = !isPositive(amount);
  const isUnavailable = Boolean(inferiorAmount ?? superiorAmount);
  const { width, height } = useWindowDimensions();
  const maxSize = height < 640 ? 44 : 64;
  const size = getFontSize(amount.value.length || 1, width, maxSize);

  function getColor(): ColorName {
    if (isUnavailable) return 'neutralForegroundPowerful';
    if (isEmpty) return 'grey500';
    return refusal ? 'errorForegroundPowerful' : 'neutralForegroundBase';
  }
  const textProps = {
    variant: 'displayLg',
    // `getFontSize` already fills the available width.
    maxFontSizeMultiplier: 1,
    color: getColor(),
    style: { fontSize: size, lineHeight: size * LINE_HEIGHT },
  } as const;

  return (
    <View flexGrow={1} gap="50" padding="100" style={{ paddingTop: getTopPadding(height) }}>
      <View
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        height={maxSize * LINE_HEIGHT}
      >
        <AmountSuggestion amount={inferiorAmount} onPress={onSuggestion} />
        <View flexDirection="row" alignItems="center">
          <Text
            {...textProps}
            testID="tivra-amount"
            textDecorationLine={isUnavailable ? 'line-through' : 'none'}
          >
            {formatMoneyWithoutCurrency(amount) ?? '0'}
          </Text>
          <Caret height={size * 0.75} />
          <Text {...textProps}> €</Text>
        </View>
        <AmountSuggestion amount={superiorAmount} onPress={onSuggestion} />
      </View>
      <Text
        variant="bodyNormalSm"
        textAlign="center"
        color={refusal?.isCardMinimum ? 'errorForegroundPowerful' : 'neutralForegroundPowerful'}
      >
        {refusal?.isCardMinimum
          ? i18n.t('calculatorByAmount.creditCardDisplayError')
          : describeBounds(bounds)}
      </Text>
    </View>
  );
}
