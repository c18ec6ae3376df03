import type { ApolloClient } from '@apollo/client';
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useRef } from 'react';

import { track } from '@/core/analytics';
import { useLocalization } from '@/core/localization';
import { SheetTitle } from '@/shared/components';
import { FormPage, FormTextField, required, useForm, useSend } from '@/shared/form';
import { BottomModalV2, type BottomModalV2Ref, Button, Text, View } from '@qirv-uikit';

import type { BankDetailsParams } from '../routes';
import { formatBankCode, isBic, isIban } from './bankRules';
import { saveBankDetails, type BankDetails } from './saveBankDetails';

/** The account to which refunds go, typed anew whenever it changes. */
export function RibFormScreen() {
  const { i18n } = useLocalization();
  const { params = {} } = useRoute<RouteProp<{ RibForm: BankDetailsParams | undefined }>>();
  const { fromEditCta = false, isGestion = false } = params;
  const form = useForm<BankDetails>({ holder: '', iban: '', bic: '' });
  const sheet = useRef<BottomModalV2Ref>(null);

  async function save(client: ApolloClient, details: BankDetails) {
    try {
      await saveBankDetails(client, details, isGestion);
      void track('addRIBSuccess');
    } finally {
      void track('saveNewPersonalInfos');
    }
  }

  const { send } = useSend(save, {
    success: isGestion
      ? i18n.t('ribFormScreen.successSnackbarGestionMessage')
      : i18n.t('ribFormScreen.successSnackbarMessage'),
    failure: i18n.t('ribFormScreen.errorSnackbarMessage'),
  });

  function confirm() {
    sheet.current?.dismiss();
    void form.handleSubmit(send)();
  }

  return (
    <>
      <FormPage
        form={form}
        submitLabel={i18n.t('ribFormScreen.labelCTA')}
        onSubmit={fromEditCta ? () => sheet.current?.present() : send}
      >
        <FormTextField
          control={form.control}
          name="holder"
          label={i18n.t('common.form.holder')}
          rules={[required]}
          autoComplete="off"
          returnKeyType="next"
        />
        <FormTextField
          control={form.control}
          name="iban"
          label={i18n.t('common.form.iban')}
          rules={[required, isIban]}
          format={formatBankCode}
          autoCapitalize="characters"
          autoComplete="off"
          returnKeyType="next"
        />
        <FormTextField
          control={form.control}
          name="bic"
          label={i18n.t('common.form.bic')}
          rules={[required, isBic]}
          format={formatBankCode}
          autoCapitalize="characters"
          autoComplete="off"
          returnKeyType="done"
        />
      </FormPage>
      <BottomModalV2 ref={sheet}>
        <SheetTitle sign="💸" title={i18n.t('ribFormScreen.modal.title')} />
        <Text variant="bodyM1" textAlign="center" marginVertical="spacing200">
          {i18n.t('ribFormScreen.modal.description')}
        </Text>
        <View flexDirection="row" gap="200">
          <View flex={1}>
            <Button
              type="tertiary"
              label={i18n.t('ribFormScreen.modal.cancelCTA')}
              onPress={() => sheet.current?.dismiss()}
            />
          </View>
          <View flex={1}>
            <Button label={i18n.t('ribFormScreen.modal.confirmCTA')} onPress={confirm} />
          </View>
        </View>
      </BottomModalV2>
    </>
  );
}
