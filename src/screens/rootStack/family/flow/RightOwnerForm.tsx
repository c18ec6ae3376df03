import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { use, useEffect, useEffectEvent, useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useNow } from '@/core/state';
import { isDeclaredChild, useGetRightOwner } from '@/data/profile';
import { FormDateField, FormPage, FormTextField, required, useForm } from '@/shared/form';
import { BottomSnackbarContext, SnackbarType, Text } from '@qirv-uikit';

import { isName, isShortName } from './nameRules';
import type { FlowParams } from './steps';
import { useNewRightOwner } from './useNewRightOwner';

/** Asks for the name, and for a child's date of birth or a partner's date of union. */
export function RightOwnerForm() {
  const { i18n } = useLocalization();
  const now = useNow();
  const { navigate } = useNavigation<NativeStackNavigationProp<FlowParams>>();
  const { newRightOwner, change, isChild } = useNewRightOwner();
  const { organization, rightOwner } = useGetRightOwner(
    newRightOwner.orgaId,
    isChild,
    newRightOwner,
  );
  const { isDuplicate, showDuplicateWarning } = useDuplicateChild();
  const { firstname, lastname, birthdate, unionDate } = newRightOwner;
  const form = useForm({ firstname, lastname, birthdate, unionDate });
  const { currentValues } = rightOwner;

  const saveDraft = useEffectEvent(change);
  useEffect(() => {
    const subscription = form.watch((values, { name }) => {
      if (name) saveDraft(values);
    });
    return () => subscription.unsubscribe();
  }, [form]);

  function goToNextStep(values: Partial<typeof newRightOwner>) {
    const child = { ...newRightOwner, ...values };
    if (isChild && organization && isDeclaredChild(organization, child, newRightOwner)) {
      showDuplicateWarning();
    } else navigate('RightOwnerFileUpload');
  }

  return (
    <FormPage
      testID="tivra-right-owner-form"
      form={form}
      submitLabel={i18n.t('rightOwnersFormScreen.labelCTA')}
      isBlocked={isDuplicate}
      onSubmit={goToNextStep}
    >
      <Text role="heading" variant="headingM">
        {i18n.t(
          isChild ? 'rightOwnersFormScreen.children.title' : 'rightOwnersFormScreen.partner.title',
        )}
      </Text>
      <FormTextField
        control={form.control}
        name="lastname"
        label={i18n.t('common.form.lastName')}
        rules={[required, isShortName, isName(rightOwner.lastname, currentValues?.lastname)]}
      />
      <FormTextField
        control={form.control}
        name="firstname"
        label={i18n.t('common.form.firstName')}
        rules={[required, isShortName, isName(rightOwner.firstname, currentValues?.firstname)]}
      />
      <FormDateField
        control={form.control}
        name={isChild ? 'birthdate' : 'unionDate'}
        label={i18n.t(
          isChild
            ? 'rightOwnersFormScreen.children.dateLabel'
            : 'rightOwnersFormScreen.partner.dateLabel',
        )}
        rules={[required]}
        latest={new Date(now)}
      />
    </FormPage>
  );
}

/** Warns that a child is already declared. The form is blocked until the snackbar is dismissed. */
function useDuplicateChild() {
  const { i18n } = useLocalization();
  const { showBottomSnackbar, hideBottomSnackbar } = use(BottomSnackbarContext);
  const [snackbarId, setSnackbarId] = useState<number>();

  const hideSnackbar = useEffectEvent(hideBottomSnackbar);
  useEffect(() => {
    if (snackbarId === undefined) return undefined;
    return () => hideSnackbar(snackbarId);
  }, [snackbarId]);

  const showDuplicateWarning = () =>
    setSnackbarId(
      showBottomSnackbar(
        i18n.t('rightOwnersFormScreen.childAlreadyExistSnackbar'),
        SnackbarType.Error,
        { permanent: true },
        undefined,
        undefined,
        () => setSnackbarId(undefined),
      ),
    );

  return { isDuplicate: snackbarId !== undefined, showDuplicateWarning };
}
