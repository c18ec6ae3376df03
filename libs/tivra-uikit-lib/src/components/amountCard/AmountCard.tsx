import type { ReactNode } from 'react';

import { testIdPrefix } from '../../testIdPrefix';
import { type ColorName, useTheme } from '../../theme';
import { useIsTextLarge, useRowWrap } from '../../utils/largerText';
import { resolveColor } from '../../utils/resolveColor';
import { Card, type CardProps } from '../card';
import { SVGSkia, Text, View } from '../primitives';
import { shadowStyle } from '../shadow/shadowStyle';
import { Tag, type TagVariant } from '../tag';
import { AmountCardBottomSection } from './AmountCardBottomSection';
import { AmountCardContext } from './AmountCardContext';
import type { QuickAction } from './AmountCardQuickActions';

const testId = `${testIdPrefix}amount-card`;

export interface AmountCardProps extends Omit<CardProps, 'variant'> {
  title?: string;
  amount?: number;
  /** Appended to the amount. */
  currency?: string;
  /** The formatted amount, shown instead of `amount` and `currency`. */
  amountText?: string;
  svg?: string;
  svgSize?: number;
  svgColor?: string;
  /** The icon's background: a colour of the theme by name, or any colour value. */
  backgroundIconColor?: ColorName | (string & {});
  description?: string;
  tag?: string;
  tagVariant?: TagVariant;
  /** Greys the icon; the card can still be pressed. */
  isDisabled?: boolean;
  bottomLabel?: string;
  /** In place of `bottomLabel`. */
  bottomLabelComponent?: ReactNode;
  quickActions?: readonly QuickAction[];
  /** Called when the quick actions menu opens. */
  onQuickActionPress?: () => void;
  /** Replaces the amount, and can read it from `AmountCardContext`. */
  children?: ReactNode;
}

/** Card with an amount and its quick actions. */
export function AmountCard({
  title,
  amount,
  currency = '€',
  amountText,
  svg,
  svgSize = 48,
  svgColor,
  backgroundIconColor,
  description,
  tag,
  tagVariant,
  isDisabled = false,
  bottomLabel,
  bottomLabelComponent,
  quickActions,
  onQuickActionPress,
  style,
  children,
  onPress,
  ...rest
}: AmountCardProps) {
  const isTextLarge = useIsTextLarge();
  const rowWrap = useRowWrap();
  const { colors } = useTheme();
  const hasBottomSection = Boolean(bottomLabel || bottomLabelComponent || quickActions);
  // Buttons can't be nested: if there is a menu, only the title is the card's button.
  const hasMenu = Boolean(quickActions?.length);

  return (
    <Card
      variant="amountCard"
      testID={testId}
      style={[!isDisabled && shadowStyle('minimum'), style]}
      onPress={onPress}
      {...(hasMenu && { role: undefined, accessible: false, tabIndex: -1 })}
      {...rest}
    >
      <View padding="200">
        <View flexDirection="row" flexWrap={rowWrap}>
          {svg && (
            <View
              alignSelf="flex-start"
              marginRight="100"
              borderRadius="default"
              style={
                backgroundIconColor && {
                  backgroundColor: resolveColor(colors, backgroundIconColor),
                }
              }
            >
              <SVGSkia svg={svg} isDisabled={isDisabled} color={svgColor} size={svgSize} />
            </View>
          )}
          <View
            flexGrow={1}
            flexBasis={isTextLarge ? 'auto' : 0}
            maxWidth="100%"
            justifyContent="center"
          >
            <Text
              testID={`${testId}-title`}
              variant="bodyPlumpMd"
              color="neutralForegroundBase"
              numberOfLines={1}
              {...(hasMenu && onPress && { role: 'button', onPress })}
            >
              {title}
            </Text>
            {!children && Boolean(amount) && (
              <Text
                testID={`${testId}-amount`}
                variant="bodyThickMd"
                color="neutralForegroundPowerful"
              >
                {amountText ?? `${amount} ${currency}`}
              </Text>
            )}
            {description && (
              <Text
                testID={`${testId}-description`}
                variant="bodyNormalSm"
                color="neutralForegroundPowerful"
                numberOfLines={2}
              >
                {description}
              </Text>
            )}
          </View>
          {tag && <Tag testID={`${testId}-tag`} variant={tagVariant} label={tag} />}
        </View>
        {children && (
          <AmountCardContext value={{ currency, value: amount ?? 0, text: amountText }}>
            {children}
          </AmountCardContext>
        )}
      </View>
      {hasBottomSection && (
        <AmountCardBottomSection
          label={bottomLabel}
          labelComponent={bottomLabelComponent}
          quickActions={quickActions}
          onQuickActionPress={onQuickActionPress}
        />
      )}
    </Card>
  );
}
