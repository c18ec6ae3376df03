import { useNavigation } from '@react-navigation/native';

import { useLocalization } from '@/core/localization';
import { useGetRightOwner } from '@/data/profile';
import { formatCompleteName } from '@/shared/format';
import { RightOwnerStatus } from '@/shared/routes';
import { ringsIcon } from '@qirv-uikit';

import { useDeclare } from '../useDeclare';
import { RightOwnerCardBadgeType, RightOwnersCard } from './RightOwnersCard';

/** The partner at one employer, or the way to say that there is one. */
export function PartnerSection({ orgaId }: { orgaId: string }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const declare = useDeclare();
  const { rightOwner } = useGetRightOwner(orgaId, false);
  const { currentValues, status } = rightOwner;
  const unions = [rightOwner.relationship, currentValues?.relationship].filter(Boolean);
  const isInProgress = status === 'IN_PROGRESS';
  const params = { orgaId, rightOwnerType: 'PARTNER' } as const;
  const badgeType = isInProgress ? RightOwnerCardBadgeType.TOCHECK : undefined;
  const card = { icon: ringsIcon, badgeType, onPress: () => declare('NEW_PARTNER', params) };

  if (unions.length === 0) {
    return (
      <RightOwnersCard
        {...card}
        title={i18n.t('rightOwnersScreen.addASpouseTitle')}
        description={i18n.t('rightOwnersScreen.emptyText')}
      />
    );
  }
  if (unions.includes('SINGLE')) {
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
      title={formatCompleteName(
        currentValues?.firstname || rightOwner.firstname,
        currentValues?.lastname || rightOwner.lastname,
      )}
      description={i18n.t('rightOwnersScreen.partnerText')}
      onPress={() =>
        navigation.navigate('RightOwnerDetails', {
          ...params,
          badgeStatus: isInProgress ? RightOwnerStatus.IN_PROGRESS : RightOwnerStatus.VALIDATED,
        })
      }
    />
  );
}
