import { useLocalization } from '@/core/localization';
import type { TopUpInformations } from '@/data/mealCard';
import { formatDateInMonthYear } from '@/shared/format';
import { BaseCard, binIcon, cardIcon, Icon, Text, View } from '@qirv-uikit';
import { useTheme } from '@tivra-uikit';

interface TopUpCardInformationProps {
  card: NonNullable<TopUpInformations['tokenizedCards']>[number];
  onPress: () => void;
}

/** The linked bank card. Pressing it offers to remove it. */
export function TopUpCardInformation({ card, onPress }: TopUpCardInformationProps) {
  const { i18n } = useLocalization();
  const { colors } = useTheme();
  const digits = card.lastDigitCard?.replaceAll(/[#,.\s]/g, '') ?? '';
  const date = formatDateInMonthYear(card.expirationDate) ?? '';
  return (
    <BaseCard
      testID="tivra-top-up-card-information"
      variant="copyCard"
      alignItems="center"
      onPress={onPress}
    >
      <View flex={1} gap="spacing100">
        <View flexDirection="row" alignItems="center" gap="spacing100">
          <Icon svg={cardIcon} size={24} color={colors.grey800} />
          <Text variant="bodyM1" flexShrink={1}>
            {i18n.t('topUp.cardLabel')}
          </Text>
        </View>
        <Text variant="bodyM1">{`•••• •••• •••• ${digits}`}</Text>
        <Text variant="bodyS1" color="grey700">
          {i18n.t('topUp.expirationDetail', { date })}
        </Text>
      </View>
      <Icon svg={binIcon} size={24} color={colors.grey500} />
    </BaseCard>
  );
}
