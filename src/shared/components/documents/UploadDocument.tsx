/*
 * Shows the stored and the added documents as numbered slots, offers an empty slot while there is
 * room, and opens the import sheet for the pressed slot. The parent owns both lists; only the
 * pressed slot and the last failure are kept here. Imports go through `addDocument` and deletions
 * through `removeDocument`, and `setDocuments` passes either result to the parent. Slot numbers
 * run across both lists, stored documents first.
 */
import { useRef, useState } from 'react';

import type { UploadFile } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { Text, View } from '@qirv-uikit';

import { FieldMessage } from '../FieldMessage';
import { useErrorAccessibility } from '../useErrorAccessibility';
import { addDocument, removeDocument, type Documents } from './documentSlots';
import { FileSection } from './FileSection';
import {
  ImportDocumentSheet,
  type ImportDocumentSheetRef,
  type ImportFailure,
} from './ImportDocumentSheet';

/**
 * Only the name of a stored document is read, so a parent can use its own type and gets the same
 * objects back.
 */
export interface UploadDocumentProps<Stored extends { name?: string | null }> {
  /** Files added in this form. */
  files: readonly UploadFile[];
  /**
   * Receives the whole new list, not just the change.
   */
  setFiles: (files: readonly UploadFile[]) => void;
  isDisabled?: boolean;
  /** What kind of document is requested. */
  documentName?: string | null;
  /** Documents that were stored before this form was opened. */
  existingDocuments?: readonly Stored[];
  /**
   * Called only when a stored document was deleted or replaced.
   */
  setExistingDocuments?: (documents: readonly Stored[]) => void;
  /**
   * Decides when the empty slot is offered. A list that is already longer is still shown in full.
   */
  numberOfFilesAllowed?: number;
}

const errorTexts = {
  LARGE_SIZE: 'personalInformationFormScreen.errorTooBig',
  WRONG_TYPE: 'personalInformationFormScreen.errorWrongType',
  UNREADABLE: 'personalInformationFormScreen.errorUnreadable',
} as const;

/** The form field for supporting documents. */
export function UploadDocument<Stored extends { name?: string | null }>({
  files,
  setFiles,
  isDisabled = false,
  documentName,
  existingDocuments = [],
  setExistingDocuments,
  numberOfFilesAllowed = 1,
}: UploadDocumentProps<Stored>) {
  const { i18n } = useLocalization();
  const sheet = useRef<ImportDocumentSheetRef>(null);
  const [pressedSlot, setPressedSlot] = useState<number>();
  const [error, setError] = useState<ImportFailure>();
  const message = error && i18n.t(errorTexts[error]);
  const { id, errorProps } = useErrorAccessibility(message);
  // Ties the error to the slot pressed last. Undefined stands for the empty slot and is also the
  // value before the first press.
  const getErrorProps = (slot?: number) => (slot === pressedSlot ? errorProps : undefined);
  const documents = { files, stored: existingDocuments };
  const documentList = [...existingDocuments, ...files];

  function setDocuments({ files: newFiles, stored }: Documents<Stored>) {
    // Stored documents are only ever removed here, never added or reordered, so an equal length
    // means the same list.
    if (stored.length !== existingDocuments.length) setExistingDocuments?.(stored);
    setFiles(newFiles);
  }

  function openSheet(slot?: number) {
    // Kept until the import ends, when `addDocument` needs it to place the file.
    setPressedSlot(slot);
    setError(undefined);
    sheet.current?.open();
  }

  // Names can repeat, so the position is the key. With 3 documents of 5 allowed, slots 0 to 2 are
  // followed by an empty one; with 5 there is none. An empty list always gets the empty slot.
  return (
    <View gap="spacing100">
      {documentName && (
        <Text variant="bodyM1" weight="medium">
          📄 {documentName}
        </Text>
      )}
      {documentList.map((file, slot) => (
        <FileSection
          key={slot}
          file={file}
          isDisabled={isDisabled}
          errorProps={getErrorProps(slot)}
          onDeleteFile={() => setDocuments(removeDocument(documents, slot))}
          handleImportOrTakePhoto={() => openSheet(slot)}
        />
      ))}
      {(documentList.length === 0 || documentList.length < numberOfFilesAllowed) && (
        <FileSection
          isDisabled={isDisabled}
          errorProps={getErrorProps()}
          customLabel={
            documentList.length > 0
              ? i18n.t('personalInformationFormScreen.fileImportButtonCustomLabel')
              : undefined
          }
          handleImportOrTakePhoto={() => openSheet()}
        />
      )}
      <FieldMessage id={id}>{message}</FieldMessage>
      <ImportDocumentSheet
        ref={sheet}
        onImport={(file) =>
          setDocuments(addDocument(documents, file, { pressedSlot, maximum: numberOfFilesAllowed }))
        }
        onFail={setError}
      />
    </View>
  );
}
