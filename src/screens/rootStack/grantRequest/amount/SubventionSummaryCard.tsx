import { useLocalization } from '@/core/localization';
import { formatShare } from '@/shared/format';
import { coinIcon, Icon, Text, View } from '@qirv-uikit';
import { useIsTextLarge } from '@tivra-uikit';

interface SubventionSummaryCardProps {
  /** The share that is refunded, as a fraction. */
  percentage?: number | null;
  /** Formatted; absent while there is no valid expense. */
  refund?: string;
}

/** Large words need so much beside the icon; the amount then goes below. */
const TEXT_WIDTH = 180;

/** What comes back of the user's expense, and by which rule. */
export function SubventionSummaryCard({ percentage, refund }: SubventionSummaryCardProps) {
  const { i18n } = useLocalization();
  const isTextLarge = useIsTextLarge();
  const rule = percentage
    ? i18n.t('mySubventionRequestReimbursementAmountScreen.summaryCard.descriptionByPercentage', {
        value: formatShare(percentage * 100),
      })
    : i18n.t('mySubventionRequestReimbursementAmountScreen.summaryCard.descriptionByAmount');
  return (
    <View
      backgroundColor="grey100"
      borderRadius="radii100"
      padding="spacing200"
      marginTop="spacing200"
      gap="100"
    >
      {refund && (
        <View
          flexDirection="row"
          flexWrap={isTextLarge ? 'wrap' : 'nowrap'}
          alignItems="center"
          columnGap="100"
        >
          <Icon svg={coinIcon} size={20} />
          <Text
            flexGrow={1}
            flexShrink={1}
            flexBasis={isTextLarge ? TEXT_WIDTH : 0}
            numberOfLines={1}
            weight="medium"
          >
            {i18n.t('mySubventionRequestReimbursementAmountScreen.summaryCard.title')}
          </Text>
          <Text aria-live="polite" weight="bold" style={{ marginLeft: 'auto' }}>
            {refund}
          </Text>
        </View>
      )}
      <Text variant="bodyS1" color="grey700">
        {rule}
      </Text>
    </View>
  );
}
