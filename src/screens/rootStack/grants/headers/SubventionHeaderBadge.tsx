import { useLocalization } from '@/core/localization';
import type { PacPerkAncvType, PacPerkType } from '@/graphql/schema';
import { Text, useScreenSpacing, View } from '@qirv-uikit';

export interface SubventionHeaderBadgeProps {
  perkType?: PacPerkType | null;
  ancvType?: PacPerkAncvType | null;
}

const typesWithLabel: readonly unknown[] = [
  'GIFT_ENDOWMENT',
  'CULTURE_ENDOWMENT',
  'REIMBURSEMENT',
  'TICKETING',
  'EVENT',
];

/** The grant's type, under its name in the header. Hidden if the type could not be read. */
export function SubventionHeaderBadge({ perkType, ancvType }: SubventionHeaderBadgeProps) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  if (perkType === undefined) return null;
  const label =
    perkType === 'ANCV'
      ? i18n.find('subventionHeaderBadge.ANCV', ancvType ?? '')
      : typesWithLabel.includes(perkType) && i18n.find('subventionHeaderBadge', perkType ?? '');
  return (
    <View
      testID="tivra-header-profile-badge"
      alignSelf="center"
      paddingHorizontal="spacing100"
      paddingVertical="spacing50"
      borderWidth={1}
      borderColor="neutralOutlineLow"
      borderRadius="radii1000"
      backgroundColor="white"
      style={{ marginHorizontal: margin, boxShadow: '0 2.5px 1.8px rgba(0, 0, 0, 0.04)' }}
    >
      <Text variant="captionM1" numberOfLines={1}>
        {label || i18n.t('subventionHeaderBadge.OTHER')}
      </Text>
    </View>
  );
}
