import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { useLocalization } from '@/core/localization';
import {
  getShownValues,
  getUnchangedChildren,
  MAX_CHILDREN_LENGTH,
  useGetRightOwner,
  viewRightOwner,
  type RightOwnerIds,
} from '@/data/profile';
import { InformativeBanner } from '@/shared/components';
import { useSend } from '@/shared/form';
import { formatCompleteName } from '@/shared/format';
import { getRowKeys } from '@/shared/getRowKeys';
import { homeFullHeartIcon, homeHeartIcon, type BottomModalV2Ref } from '@qirv-uikit';

import { useOpenDeclaration } from '../useOpenDeclaration';
import { DependentChildrenSheet } from './DependentChildrenSheet';
import { RightOwnersCard, toBadgeType } from './RightOwnersCard';
import { saveDependentChildren } from './saveDependentChildren';

/** The children declared to one employer, and a card to add another. */
export function ChildrenSection({ orgaId }: { orgaId: string }) {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const openDeclaration = useOpenDeclaration();
  const sheet = useRef<BottomModalV2Ref>(null);
  const { send } = useSend(saveDependentChildren, { onDone: () => undefined });
  const { organization } = useGetRightOwner(orgaId, true);
  if (!organization) return null;
  const { children, childCount, hasDependentChildren: storedAnswer } = organization;
  const child = { orgaId, rightOwnerType: 'CHILD' } as const;
  const declareChild = () => openDeclaration('NEW_CHILD', child);

  function saveAnswer(hasDependentChildren: boolean) {
    sheet.current?.dismiss();
    void send({ orgaId, hasDependentChildren });
    if (hasDependentChildren) declareChild();
  }

  const accepted = getUnchangedChildren(children);
  const acceptedKeys = getRowKeys(accepted, ({ id }) => id);
  const declaredKeys = getRowKeys(
    children.request?.records,
    ({ rightOwnerRequest }) => rightOwnerRequest?.id,
  );

  function toCard(ids: RightOwnerIds, key: string | undefined) {
    const view = viewRightOwner(organization, true, ids);
    const values = getShownValues(view, true);
    return (
      <RightOwnersCard
        key={key}
        icon={homeFullHeartIcon}
        badgeType={toBadgeType(view.status)}
        title={formatCompleteName(values?.firstname, values?.lastname)}
        description={i18n.t('rightOwnersScreen.childText')}
        onPress={() => navigation.navigate('RightOwnerDetails', { ...child, ...ids })}
      />
    );
  }

  return (
    <>
      {accepted.map(({ id }, index) => toCard({ rightOwnerId: id }, acceptedKeys[index]))}
      {children.request?.records?.map(
        ({ rightOwnerRequest: declared }, index) =>
          declared &&
          toCard(
            {
              rightOwnerId: children.treated.find(({ id }) => id === declared.rightOwnerId)?.id,
              rightsOwnerRequestId: declared.id,
            },
            declaredKeys[index],
          ),
      )}
      {childCount >= MAX_CHILDREN_LENGTH ? (
        <InformativeBanner content={i18n.t('rightOwnersScreen.maxChildrenBanner')} />
      ) : (
        <AddChildCard
          answer={storedAnswer?.hasDependentChildren}
          onPress={
            storedAnswer?.hasDependentChildren ? declareChild : () => sheet.current?.present()
          }
        />
      )}
      <DependentChildrenSheet ref={sheet} onAnswer={saveAnswer} />
    </>
  );
}

interface AddChildCardProps {
  /** Whether the user has dependent children. Empty if never answered. */
  answer?: boolean | null;
  onPress: () => void;
}

function AddChildCard({ answer, onPress }: AddChildCardProps) {
  const { i18n } = useLocalization();
  const emptyDescription =
    answer === false
      ? 'rightOwnersScreen.noChildDesceription'
      : 'rightOwnersScreen.askForChildDescription';
  return (
    <RightOwnersCard
      icon={homeHeartIcon}
      title={i18n.t(
        answer ? 'rightOwnersScreen.addAChildTitle' : 'rightOwnersScreen.askForChildTitle',
      )}
      description={i18n.t(answer ? 'rightOwnersScreen.addAChildDescription' : emptyDescription)}
      onPress={onPress}
    />
  );
}
