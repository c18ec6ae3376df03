import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { track } from '@/core/analytics';
import { ConflictError, fetchLatest, type MutationClient } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import {
  GET_ALL_RIGHTS_OWNER,
  isDeclaredChild,
  toOrganization,
  useProfileHandlerInfos,
  type NewRightOwner,
} from '@/data/profile';
import { useBlockingSend } from '@/shared/form';
import { formatCompleteName } from '@/shared/format';

import { declareRightOwner, type PersonDetails } from './declareRightOwner';
import { useNewRightOwner } from './useNewRightOwner';

const successTexts = {
  NEW_PARTNER: 'personalInformationFormScreen.snackbarSuccess.partner',
  MODIFY_PARTNER: 'personalInformationFormScreen.snackbarSuccess.partner',
  NEW_CHILD: 'personalInformationFormScreen.snackbarSuccess.newChild',
  MODIFY_CHILD: 'personalInformationFormScreen.snackbarSuccess.modifyChild',
  UNKNOWN: 'personalInformationFormScreen.successSnackbarMessage',
} as const;

/** Submits the declaration, then calls `next`, which leaves the flow by default. */
export function useUpdateRightOwner() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { rightOwnerOperationType } = useProfileHandlerInfos().profileHandlerInfos;
  const { newRightOwner, isChild } = useNewRightOwner();
  const onSuccess = useRef<() => void>(undefined);
  const leave = () => navigation.dispatch(StackActions.popTo('RightOwners'));

  /** Whether the same child has been declared since, e.g. from another phone. */
  async function isAlreadyDeclared(client: MutationClient) {
    const user = (await fetchLatest(client, GET_ALL_RIGHTS_OWNER))?.authenticatedUser;
    const profile = user?.extendedProfiles?.find((entry) => entry?.orgaId === newRightOwner.orgaId);
    return profile && isDeclaredChild(toOrganization(profile), newRightOwner, newRightOwner);
  }

  const { send, isSending } = useBlockingSend(declareRightOwner, {
    expected: isChild ? { value: false, read: isAlreadyDeclared } : undefined,
    success: i18n.t(successTexts[rightOwnerOperationType]),
    failure: (error) => {
      if (!(error instanceof ConflictError)) {
        return i18n.t('personalInformationFormScreen.errorSnackbarMessage');
      }
      const [{ firstname, lastname }] = error.values as [PersonDetails];
      const name = formatCompleteName(firstname, lastname);
      return name ? i18n.t('rightOwnersFormScreen.doneBefore', { name }) : undefined;
    },
    onDone: () => onSuccess.current?.(),
  });

  async function updateRightOwnersData(rightOwner: NewRightOwner, next: () => void = leave) {
    onSuccess.current = () => {
      void track(isChild ? 'childAddedSuccess' : 'spouseAddedSuccess');
      next();
    };
    await send(rightOwner);
  }

  return { updateRightOwnersData, updateRightsOwnerLoading: isSending };
}
