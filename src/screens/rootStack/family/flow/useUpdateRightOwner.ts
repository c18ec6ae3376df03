import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';

import { track } from '@/core/analytics';
import { DoneBeforeError } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { useProfileHandlerInfos, type NewRightOwner } from '@/data/profile';
import { useSendAndStay } from '@/shared/form';
import { formatCompleteName } from '@/shared/format';

import { declareRightOwner, type Facts } from './declareRightOwner';

const successTexts = {
  NEW_PARTNER: 'personalInformationFormScreen.snackbarSuccess.partner',
  MODIFY_PARTNER: 'personalInformationFormScreen.snackbarSuccess.partner',
  NEW_CHILD: 'personalInformationFormScreen.snackbarSuccess.newChild',
  MODIFY_CHILD: 'personalInformationFormScreen.snackbarSuccess.modifyChild',
  UNKNOWN: 'personalInformationFormScreen.successSnackbarMessage',
} as const;

/**
 * Sends whom the steps are about, and goes on once it is done: out of the steps, unless told
 * otherwise.
 */
export function useUpdateRightOwner() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { rightOwnerOperationType } = useProfileHandlerInfos().profileHandlerInfos;
  const goOn = useRef<() => void>(undefined);
  const leave = () => navigation.dispatch(StackActions.popTo('RightOwners'));

  const { send, isSending } = useSendAndStay(declareRightOwner, {
    success: i18n.t(successTexts[rightOwnerOperationType]),
    failure: (error) => {
      if (!(error instanceof DoneBeforeError)) {
        return i18n.t('personalInformationFormScreen.errorSnackbarMessage');
      }
      const [{ firstname, lastname }] = error.values as [Facts];
      const name = formatCompleteName(firstname, lastname);
      return name ? i18n.t('rightOwnersFormScreen.doneBefore', { name }) : undefined;
    },
    onDone: () => goOn.current?.(),
  });

  async function updateRightOwnersData(rightOwner: NewRightOwner, next: () => void = leave) {
    goOn.current = () => {
      const isChild = rightOwner.rightOwnerType === 'CHILD';
      void track(isChild ? 'childAddedSuccess' : 'spouseAddedSuccess');
      next();
    };
    await send(rightOwner);
  }

  return { updateRightOwnersData, updateRightsOwnerLoading: isSending };
}
