import { useState } from 'react';

import type { UploadFile } from '@/core/gateway';
import { UploadDocument } from '@/shared/components';

import { Section } from '../Section';

export function Documents() {
  const [files, setFiles] = useState<readonly UploadFile[]>([]);
  const [stored, setStored] = useState<readonly { name: string }[]>([
    { name: 'avis-impot-2026.pdf' },
  ]);
  return (
    <Section title="Documents">
      <UploadDocument
        documentName="Justificatif de domicile"
        files={files}
        setFiles={setFiles}
        existingDocuments={stored}
        setExistingDocuments={setStored}
        numberOfFilesAllowed={3}
      />
      <UploadDocument files={[]} setFiles={setFiles} isDisabled />
    </Section>
  );
}
