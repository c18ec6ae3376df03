import { useState } from 'react';

import { binIcon, checkIcon, eyeIcon, fileIcon, infoIcon, uploadIcon } from '@qirv-uikit';
import {
  FileUploader,
  FileUploaderAction,
  FileUploaderAnimatedSpinnerIcon,
  FileUploaderIcon,
  Icon,
} from '@tivra-uikit';

import { Section } from '../Section';

const tile = (icon: string) => (
  <FileUploaderIcon
    icon={icon}
    iconColor="neutralForegroundPowerful"
    backgroundColor="neutralBackgroundWeak"
  />
);

export function FileUploaders() {
  const [presses, setPresses] = useState(0);
  return (
    <Section title="FileUploader">
      <FileUploader
        label="Justificatif"
        labelComponent={<Icon svg={infoIcon} size={16} color="neutralForegroundBalanced" />}
        uploadIcon={tile(uploadIcon)}
        uploadLabel={presses ? `Ajouter un document (${presses})` : 'Ajouter un document'}
        uploadDescription="PDF, JPG ou PNG, 5 Mo au plus"
        onUploadPress={() => setPresses(presses + 1)}
      />
      <FileUploader
        uploadIcon={tile(uploadIcon)}
        uploadLabel="Document toevoegen"
        errorMessage="Dit bestand is te groot. Kies een bestand van hoogstens 5 MB."
      />
      <FileUploader
        label="Disabled"
        isDisabled
        uploadIcon={tile(uploadIcon)}
        uploadLabel="Add a document"
      />
      <FileUploader
        isUploading
        uploadingIcon={<FileUploaderAnimatedSpinnerIcon />}
        uploadingLabel="Envoi en cours"
      />
      <FileUploader
        filename="factuur-kinderopvang-december-2026.pdf"
        fileIcon={tile(fileIcon)}
        fileDescription="1,2 MB"
        secondaryAction={<FileUploaderAction icon={eyeIcon} aria-label="Bekijken" />}
        primaryAction={<FileUploaderAction icon={binIcon} aria-label="Verwijderen" />}
      />
      <FileUploader
        isSuccess
        successUploadIcon={
          <FileUploaderIcon
            icon={checkIcon}
            iconColor="successForegroundPowerful"
            backgroundColor="successBackgroundWeak"
          />
        }
        successUploadLabel="Your document has been sent"
      />
    </Section>
  );
}
