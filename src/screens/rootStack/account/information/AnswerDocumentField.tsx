import { useController, type UseFormReturn } from 'react-hook-form';

import { UploadDocument, type Documents } from '@/shared/components';

import type { AnswerValues, StoredDocument } from './answerForm';

interface AnswerDocumentFieldProps {
  form: UseFormReturn<AnswerValues>;
  label: string | null;
  isDisabled: boolean;
}

const hasDocument = ({ files, stored }: Documents<StoredDocument>) =>
  files.length + stored.length > 0;

/** The document that an answer needs: the stored one or its replacement. */
export function AnswerDocumentField({ form, label, isDisabled }: AnswerDocumentFieldProps) {
  const { field } = useController({
    control: form.control,
    name: 'documents',
    rules: { validate: hasDocument },
  });
  const change = (documents: Partial<Documents<StoredDocument>>) =>
    field.onChange({ ...form.getValues('documents'), ...documents });
  return (
    <UploadDocument
      documentName={label}
      isDisabled={isDisabled}
      files={field.value.files}
      setFiles={(files) => change({ files })}
      existingDocuments={field.value.stored}
      setExistingDocuments={(stored) => change({ stored })}
    />
  );
}
