import { useNavigation } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { getShownValues, useGetRightOwner } from '@/data/profile';
import { formatCompleteName } from '@/shared/format';
import { ringsIcon } from '@qirv-uikit';

import { useOpenDeclaration } from '../useOpenDeclaration';
import { RightOwnersCard, toBadgeType } from './RightOwnersCard';

/** The partner declared to one employer, or a card to declare one. */
export function PartnerSection({ orgaId }: { orgaId: string }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const openDeclaration = useOpenDeclaration();
  const { rightOwner } = useGetRightOwner(orgaId, false);
  const partner = getShownValues(rightOwner, false);
  const params = { orgaId, rightOwnerType: 'PARTNER' } as const;
  const isRejected = rightOwner.status === 'REJECTED';
  const card = {
    icon: ringsIcon,
    tone: 'Blue' as const,
    badgeType: toBadgeType(rightOwner.status),
    // After a rejection, show the reason first.
    onPress: isRejected
      ? () => navigation.navigate('RightOwnerDetails', params)
      : () => openDeclaration('NEW_PARTNER', params),
  };

  if (!partner) {
    return (
      <RightOwnersCard
        {...card}
        title={i18n.t('rightOwnersScreen.addASpouseTitle')}
        description={i18n.t('rightOwnersScreen.emptyText')}
      />
    );
  }
  if (partner.relationship === 'SINGLE') {
    return (
      <RightOwnersCard
        {...card}
        title={i18n.t('rightOwnersScreen.singleTitle')}
        description={i18n.t('rightOwnersScreen.singleText')}
      />
    );
  }
  return (
    <RightOwnersCard
      {...card}
      title={formatCompleteName(partner.firstname, partner.lastname)}
      description={i18n.t('rightOwnersScreen.partnerText')}
      onPress={() => navigation.navigate('RightOwnerDetails', params)}
    />
  );
}
