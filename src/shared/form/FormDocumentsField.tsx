import type { FieldPath, FieldValues } from 'react-hook-form';
import { View } from 'react-native';

import type { UploadFile } from '@/core/gateway';

import { UploadDocument } from '../components/documents';
import { FieldMessage } from '../components/FieldMessage';
import { useField, type FieldBinding } from './useField';

export interface FormDocumentsFieldProps<
  Values extends FieldValues,
  Name extends FieldPath<Values>,
> extends FieldBinding<Values, Name, readonly UploadFile[]> {
  /** What kind of document is requested. */
  label?: string;
  /** Maximum number of files. */
  maxFiles?: number;
}

/** A form's attachments. The task uploads them with `storeDocuments`, then sends their keys. */
export function FormDocumentsField<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  rules,
  label,
  maxFiles,
}: FormDocumentsFieldProps<Values, Name>) {
  const { value, message, onChange } = useField({ control, name, rules });
  const files: readonly UploadFile[] = value;
  return (
    <View>
      <UploadDocument
        files={files}
        setFiles={onChange}
        documentName={label}
        numberOfFilesAllowed={maxFiles}
      />
      <FieldMessage>{message}</FieldMessage>
    </View>
  );
}
