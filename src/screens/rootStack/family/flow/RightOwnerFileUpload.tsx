import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import { InformativeBanner } from '@/shared/components';
import { UploadDocument } from '@/shared/components/documents';
import { Page } from '@/shared/page';
import { Button, Text } from '@qirv-uikit';

import type { FlowParams } from './steps';
import { useNewRightOwner } from './useNewRightOwner';
import { useUpdateRightOwner } from './useUpdateRightOwner';

const MAX_FILES = 5;

/** Asks for the supporting documents. */
export function RightOwnerFileUpload() {
  const { i18n } = useLocalization();
  const { navigate } = useNavigation<NativeStackNavigationProp<FlowParams>>();
  const { newRightOwner, change, isChild } = useNewRightOwner();
  const { updateRightOwnersData, updateRightsOwnerLoading } = useUpdateRightOwner();
  const { files, storedFiles, canAddAnother } = newRightOwner;
  const partnerText =
    newRightOwner.relationship === 'MARRIAGE'
      ? 'rightOwnersFileUploadScreen.documentMarriageDescription'
      : 'rightOwnersFileUploadScreen.documentPacsDescription';

  return (
    <Page
      testID="tivra-right-owner-file-upload"
      footer={
        <Button
          testID="tivra-right-owner-file-upload-cta"
          label={i18n.t(
            canAddAnother
              ? 'rightOwnersFileUploadScreen.labelCTA'
              : 'rightOwnersFileUploadScreen.save',
          )}
          disable={files.length + storedFiles.length === 0}
          isLoading={updateRightsOwnerLoading}
          onPress={() =>
            canAddAnother
              ? navigate('RightOwnerValidation')
              : void updateRightOwnersData(newRightOwner)
          }
        />
      }
    >
      <Text role="heading" variant="bodyM1" weight="medium">
        {i18n.t(isChild ? 'rightOwnersFileUploadScreen.documentChildDescription' : partnerText)}
      </Text>
      <UploadDocument
        files={files}
        setFiles={(newFiles) => change({ files: newFiles })}
        existingDocuments={storedFiles}
        setExistingDocuments={(documents) => change({ storedFiles: [...documents] })}
        numberOfFilesAllowed={MAX_FILES}
        isDisabled={updateRightsOwnerLoading}
      />
      <InformativeBanner
        boldContent={i18n.t('rightOwnersFileUploadScreen.informativeBannerTitle')}
        content={i18n.t('rightOwnersFileUploadScreen.informativeBannerContent')}
        containerStyle={{ marginTop: 'auto' }}
      />
    </Page>
  );
}
