/*
 * Tries out the document upload: a field for up to three files, the presigned URLs or the error
 * below it, and a disabled field.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import type { UploadFile } from '@/core/gateway';
import { UploadDocument } from '@/shared/components';
import { useUploadDocuments } from '@/shared/hooks';

import { Section } from '../Section';

export function Documents() {
  const { getPresignedUrls, presignedUrls } = useUploadDocuments();
  const [uploadError, setUploadError] = useState('');
  const [files, setFiles] = useState<readonly UploadFile[]>([]);
  const [existingDocuments, setExistingDocuments] = useState<readonly { name: string }[]>([
    { name: 'avis-impot-2026.pdf' },
  ]);

  // Stands in for setFiles on the first field, so each change the field reports also asks for
  // URLs, for the whole new list.
  function upload(newFiles: readonly UploadFile[]) {
    setFiles(newFiles);
    // The text prefers an error over the URLs, so an old one would hide the new result.
    setUploadError('');
    // Handles the rejection here, since the field doesn't wait for the request.
    getPresignedUrls(newFiles).catch((error: unknown) => setUploadError(String(error)));
  }

  return (
    <Section title="Documents">
      <UploadDocument
        documentName="Justificatif de domicile"
        files={files}
        setFiles={upload}
        existingDocuments={existingDocuments}
        setExistingDocuments={setExistingDocuments}
        numberOfFilesAllowed={3}
      />
      <Text testID="gallery-keys">{uploadError || presignedUrls.join('\n')}</Text>
      <UploadDocument files={[]} setFiles={setFiles} isDisabled />
    </Section>
  );
}
