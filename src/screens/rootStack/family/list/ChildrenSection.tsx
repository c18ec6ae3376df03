import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import { getStrictlyTreated, MAX_CHILDREN_LENGTH, useGetRightOwner } from '@/data/profile';
import { InformativeBanner } from '@/shared/components';
import { useSend } from '@/shared/form';
import { formatCompleteName } from '@/shared/format';
import { RightOwnerStatus } from '@/shared/routes';
import { homeFullHeartIcon, homeHeartIcon, type BottomModalV2Ref } from '@qirv-uikit';

import { useDeclare } from '../useDeclare';
import { DependentChildrenSheet } from './DependentChildrenSheet';
import { RightOwnerCardBadgeType, RightOwnersCard } from './RightOwnersCard';
import { saveDependentChildren } from './saveDependentChildren';

/** The children at one employer, and the way to declare another. */
export function ChildrenSection({ orgaId }: { orgaId: string }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const declare = useDeclare();
  const sheet = useRef<BottomModalV2Ref>(null);
  const { send } = useSend(saveDependentChildren, { onDone: () => undefined });
  const { organization } = useGetRightOwner(orgaId, true);
  if (!organization) return null;
  const { children, childCount, hasDependentChildren: recorded } = organization;
  const child = { orgaId, rightOwnerType: 'CHILD' } as const;
  const declareChild = () => declare('NEW_CHILD', child);

  function answer(hasDependentChildren: boolean) {
    sheet.current?.dismiss();
    void send({ orgaId, uuid: recorded?.uuid, hasDependentChildren });
    if (hasDependentChildren) declareChild();
  }

  return (
    <>
      {getStrictlyTreated(children).map(({ id, firstname, lastname }) => (
        <RightOwnersCard
          key={id}
          icon={homeFullHeartIcon}
          title={formatCompleteName(firstname, lastname)}
          description={i18n.t('rightOwnersScreen.childText')}
          onPress={() =>
            navigation.navigate('RightOwnerDetails', {
              ...child,
              rightOwnerId: id,
              badgeStatus: RightOwnerStatus.VALIDATED,
            })
          }
        />
      ))}
      {children.request?.records?.map(
        ({ rightOwnerRequest: declared }) =>
          declared && (
            <RightOwnersCard
              key={declared.id}
              icon={homeFullHeartIcon}
              badgeType={RightOwnerCardBadgeType.TOCHECK}
              title={formatCompleteName(declared.firstname, declared.lastname)}
              description={i18n.t('rightOwnersScreen.childText')}
              onPress={() =>
                navigation.navigate('RightOwnerDetails', {
                  ...child,
                  rightOwnerId: children.treated.find(({ id }) => id === declared.rightOwnerId)?.id,
                  rightsOwnerRequestId: declared.id,
                  badgeStatus: RightOwnerStatus.IN_PROGRESS,
                })
              }
            />
          ),
      )}
      {childCount >= MAX_CHILDREN_LENGTH ? (
        <InformativeBanner content={i18n.t('rightOwnersScreen.maxChildrenBanner')} />
      ) : (
        <AddChildCard
          answer={recorded?.hasDependentChildren}
          onPress={recorded?.hasDependentChildren ? declareChild : () => sheet.current?.present()}
        />
      )}
      <DependentChildrenSheet ref={sheet} onAnswer={answer} />
    </>
  );
}

interface AddChildCardProps {
  /** Whether there are dependent children; nothing when the user has never said. */
  answer?: boolean | null;
  onPress: () => void;
}

function AddChildCard({ answer, onPress }: AddChildCardProps) {
  const { i18n } = useLocalization();
  const noChild =
    answer === false
      ? 'rightOwnersScreen.noChildDesceription'
      : 'rightOwnersScreen.askForChildDescription';
  return (
    <RightOwnersCard
      icon={homeHeartIcon}
      title={i18n.t(
        answer ? 'rightOwnersScreen.addAChildTitle' : 'rightOwnersScreen.askForChildTitle',
      )}
      description={i18n.t(answer ? 'rightOwnersScreen.addAChildDescription' : noChild)}
      onPress={onPress}
    />
  );
}
