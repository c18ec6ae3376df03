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
import { RefusalBox } from './RefusalBox';
import { refuseAdditionalData, saveAdditionalData } from './saveInformation';

interface AdditionalDataFormProps {
  organizationId: string;
  item: AdditionalDataItem;
}

/** Answers one of the employer's questions, or declines to. */
export function AdditionalDataForm({ organizationId, item }: AdditionalDataFormProps) {
  const { i18n } = useLocalization();
  const sheet = useRef<BottomModalV2Ref>(null);
  const [isRefusing, setIsRefusing] = useState(false);
  const [isAtDocument, setIsAtDocument] = useState(false);
  const documents = { files: [], stored: getStoredDocuments(item) };
  const form = useForm<AnswerValues>({ value: getCurrentValue(item), documents });
  const value = useWatch({ control: form.control, name: 'value' });
  const messages = {
    success: i18n.t('personalInformationFormScreen.successSnackbarMessage'),
    failure: i18n.t('personalInformationFormScreen.errorSnackbarMessage'),
  };
  const { send: save } = useSend(saveAdditionalData, messages);
  const { send: refuse, isSending: isSendingRefusal } = useSend(refuseAdditionalData, messages);

  // A list may be long, so its document has a step of its own.
  const isList = item.type === CONFIGURABLE_TYPE.LIST;
  const isDocumentNext = isList && Boolean(item.needDocument) && !isAtDocument;
  const isDocumentShown = Boolean(item.needDocument) && !isDocumentNext;
  const goesOn = isDocumentNext && !isRefusing;
  const closeSheet = () => sheet.current?.dismiss();

  return (
    <>
      <FormPage
        form={form}
        submitLabel={i18n.t(
          goesOn ? 'additionalDateScreen.nextButton' : 'additionalDateScreen.saveButton',
        )}
        onSubmit={(answer) => {
          if (goesOn) return setIsAtDocument(true);
          // Only a mounted field has a value.
          const given = item.needDocument ? answer.documents : documents;
          return save({ organizationId, item, value: answer.value, documents: given });
        }}
        // An empty field just disables the button; it doesn't need an error message.
        isBlocked={!value && !isRefusing}
        onSkip={isRefusing ? () => sheet.current?.present() : undefined}
      >
        <CollapsableDescriptionText title={item.name ?? ''} content={item.description} />
        <AnswerField
          control={form.control}
          item={item}
          isDisabled={isRefusing}
          isHidden={isAtDocument}
        />
        {isDocumentShown && (
          <AnswerDocumentField form={form} label={item.documentName} isDisabled={isRefusing} />
        )}
        {!isAtDocument && (
          <RefusalBox isTicked={isRefusing} onPress={() => setIsRefusing(!isRefusing)} />
        )}
      </FormPage>
      <ConfirmSheet
        ref={sheet}
        sign="👀"
        title={i18n.t('personalInformationFormScreen.refuseFillingModal.title')}
        description={i18n.t('personalInformationFormScreen.refuseFillingModal.description')}
        cancelLabel={i18n.t('personalInformationFormScreen.refuseFillingModal.cancel')}
        confirmLabel={i18n.t('personalInformationFormScreen.refuseFillingModal.continue')}
        isLoading={isSendingRefusal}
        onCancel={closeSheet}
        onConfirm={() => void refuse({ organizationId, item }).then(closeSheet)}
      />
    </>
  );
}
