import { useState } from 'react';

import type { UploadFile } from '@/core/gateway';
import { useLocalization } from '@/core/localization';
import { UploadDocument } from '@/shared/components';
import { Page } from '@/shared/page';
import { Button, Text } from '@qirv-uikit';

import { useStep } from '../steps/useStep';

/** Asks for the documents that the employer requires. */
export function MySubventionRequestAttachmentScreen() {
  const { i18n } = useLocalization();
  const { request, goToNextStep } = useStep('MySubventionRequestAttachment');
  const [files, setFiles] = useState<readonly UploadFile[]>([]);
  return (
    <Page
      footer={
        <Button
          testID="tivra-upload-file-cta-next"
          label={i18n.t('mySubventionRequestAttachmentScreen.labelCTA')}
          disable={files.length === 0}
          onPress={() => goToNextStep({ files })}
        />
      }
    >
      <Text role="heading" variant="headingS">
        {i18n.t('mySubventionRequestAttachmentScreen.title')}
      </Text>
      <UploadDocument
        files={files}
        setFiles={setFiles}
        documentName={request.attachmentName}
        numberOfFilesAllowed={5}
      />
    </Page>
  );
}
