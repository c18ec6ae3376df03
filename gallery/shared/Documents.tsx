import { useState } from 'react';
import { Text } from 'react-native';

import type { UploadFile } from '@/core/gateway';
import { UploadDocument } from '@/shared/components';
import { useUploadDocuments } from '@/shared/hooks';

import { Section } from '../Section';

export function Documents() {
  const { getPresignedUrls, presignedUrls } = useUploadDocuments();
  const [failure, setFailure] = useState('');
  const [files, setFiles] = useState<readonly UploadFile[]>([]);
  const [stored, setStored] = useState<readonly { name: string }[]>([
    { name: 'avis-impot-2026.pdf' },
  ]);

  function change(chosen: readonly UploadFile[]) {
    setFiles(chosen);
    setFailure('');
    getPresignedUrls(chosen).catch((error: unknown) => setFailure(String(error)));
  }

  return (
    <Section title="Documents">
      <UploadDocument
        documentName="Justificatif de domicile"
        files={files}
        setFiles={change}
        existingDocuments={stored}
        setExistingDocuments={setStored}
        numberOfFilesAllowed={3}
      />
      <Text testID="gallery-keys">{failure || presignedUrls.join('\n')}</Text>
      <UploadDocument files={[]} setFiles={setFiles} isDisabled />
    </Section>
  );
}
