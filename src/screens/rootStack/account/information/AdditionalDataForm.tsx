import { useRef, useState } from 'react';
import { useWatch } from 'react-hook-form';

import { useLocalization } from '@/core/localization';
import { CollapsableDescriptionText, ConfirmSheet } from '@/shared/components';
import { FormPage, useForm, useSend } from '@/shared/form';
import type { BottomModalV2Ref } from '@qirv-uikit';

import {
  CONFIGURABLE_TYPE,
  getCurrentValue,
  getStoredDocuments,
  type AdditionalDataItem,
} from './additionalData';
import { AnswerDocumentField } from './AnswerDocumentField';
import type { AnswerValues } from './answerForm';
import { AnswerField } from './AnswerField';
import { DeclineCheckbox } from './DeclineCheckbox';
import { declineAdditionalData, saveAdditionalData } from './saveInformation';

interface AdditionalDataFormProps {
  organizationId: string;
  item: AdditionalDataItem;
}

/** Answers one of the employer's questions, or declines to. */
export function AdditionalDataForm({ organizationId, item }: AdditionalDataFormProps) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  const [isDeclining, setIsDeclining] = useState(false);
  const [isDocumentStep, setIsDocumentStep] = useState(false);
  const documents = { files: [], stored: getStoredDocuments(item) };
  const form = useForm<AnswerValues>({ value: getCurrentValue(item), documents });
  const value = useWatch({ control: form.control, name: 'value' });
  const messages = {
    success: i18n.t('personalInformationFormScreen.successSnackbarMessage'),
    failure: i18n.t('personalInformationFormScreen.errorSnackbarMessage'),
  };
  const { send: save } = useSend(saveAdditionalData, messages);
  const { send: decline, isSending: isSendingDecline } = useSend(declineAdditionalData, messages);

  // A list may be long, so its document has a step of its own.
  const isList = item.type === CONFIGURABLE_TYPE.LIST;
  const isDocumentLater = isList && Boolean(item.needDocument) && !isDocumentStep;
  const isDocumentShown = Boolean(item.needDocument) && !isDocumentLater;
  const hasNextStep = isDocumentLater && !isDeclining;
  const closeSheet = () => sheet.current?.dismiss();

  return (
    <>
      <FormPage
        form={form}
        submitLabel={i18n.t(
          hasNextStep ? 'additionalDateScreen.nextButton' : 'additionalDateScreen.saveButton',
        )}
        onSubmit={(answer) => {
          if (hasNextStep) return setIsDocumentStep(true);
          // The form only has a value for fields that are mounted.
          const answerDocuments = item.needDocument ? answer.documents : documents;
          return save({ organizationId, item, value: answer.value, documents: answerDocuments });
        }}
        // An empty field just disables the button; it doesn't need an error message.
        isBlocked={!value && !isDeclining}
        onSkip={isDeclining ? () => sheet.current?.present() : undefined}
      >
        <CollapsableDescriptionText title={item.name ?? ''} content={item.description} />
        <AnswerField
          control={form.control}
          item={item}
          isDisabled={isDeclining}
          isHidden={isDocumentStep}
        />
        {isDocumentShown && (
          <AnswerDocumentField form={form} label={item.documentName} isDisabled={isDeclining} />
        )}
        {!isDocumentStep && (
          <DeclineCheckbox isTicked={isDeclining} onPress={() => setIsDeclining(!isDeclining)} />
        )}
      </FormPage>
      <ConfirmSheet
        ref={sheet}
        emoji="👀"
        title={i18n.t('personalInformationFormScreen.refuseFillingModal.title')}
        description={i18n.t('personalInformationFormScreen.refuseFillingModal.description')}
        cancelLabel={i18n.t('personalInformationFormScreen.refuseFillingModal.cancel')}
        confirmLabel={i18n.t('personalInformationFormScreen.refuseFillingModal.continue')}
        isLoading={isSendingDecline}
        onCancel={closeSheet}
        onConfirm={() => void decline({ organizationId, item }).then(closeSheet)}
      />
    </>
  );
}
