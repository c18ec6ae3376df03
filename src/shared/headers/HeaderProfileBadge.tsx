/*
 * Shows a review status as a small rounded badge with a translated label. The status selects a
 * translation key from one table that serves both kinds of status, and a status without a key
 * draws nothing.
 */
import { useLocalization } from '@/core/localization';
import type { ProfileStatus } from '@/data/profile';
import type { TranslationKey } from '@/i18n';
import { useScreenSpacing } from '@qirv-uikit';
import { Text, View } from '@tivra-uikit';

import { RightOwnerStatus } from '../routes/params';

/**
 * The `Record` type requires an entry for each status, so a new one does not compile until it gets
 * a label, or null for no badge.
 */
const labels: Record<ProfileStatus | RightOwnerStatus, TranslationKey | null> = {
  UNKNOWN: null,
  INCOMPLETE: 'personalInformationDetailScreen.badgeLabel.incomplete',
  IN_PROGRESS: 'personalInformationDetailScreen.badgeLabel.inProgress',
  VALIDATED: 'personalInformationDetailScreen.badgeLabel.validated',
  [RightOwnerStatus.IN_PROGRESS]: 'rightOwnerDetailsScreen.badgeLabel.inProgress',
  [RightOwnerStatus.VALIDATED]: 'rightOwnerDetailsScreen.badgeLabel.validated',
  [RightOwnerStatus.REJECTED]: 'personalInformationDetailScreen.rejected',
};

/** Review status of the user's profile, or of a family member's, below a header's title. */
export function HeaderProfileBadge({ status }: { status: ProfileStatus | RightOwnerStatus }) {
  // Both hooks run before the early return below, because React needs the same hooks in the same
  // order on each render.
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  const label = labels[status];
  // This also covers a status that the table does not know at run time, whose label is undefined.
  if (!label) return null;
  return (
    <View
      testID="tivra-header-profile-badge"
      paddingHorizontal="100"
      paddingVertical="50"
      backgroundColor="grey100"
      borderWidth={1}
      borderColor="grey300"
      borderRadius="radii1000"
      style={{ marginHorizontal: margin }}
    >
      <Text variant="captionM1" numberOfLines={1}>
        {i18n.t(label)}
      </Text>
    </View>
  );
}
