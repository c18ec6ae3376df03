import { CommonActions, useNavigation } from '@react-navigation/native';

import { TivraSpinner } from '@/assets';
import { useLocalization } from '@/core/localization';
import { profileHandlerInfosVar, toNewRightOwner, useProfileHandlerInfos } from '@/data/profile';
import { ButtonPair } from '@/shared/components';
import { Page } from '@/shared/page';
import { Button, Text, View } from '@qirv-uikit';

import { useNewRightOwner } from './useNewRightOwner';
import { useUpdateRightOwner } from './useUpdateRightOwner';

/** Asks whether there is another child, and submits this one either way. */
export function RightOwnerValidation() {
  const { i18n } = useLocalization();
  const navigation = useNavigation();
  const { setProfileHandlerInfos } = useProfileHandlerInfos();
  const { newRightOwner } = useNewRightOwner();
  const { updateRightOwnersData, updateRightsOwnerLoading } = useUpdateRightOwner();

  /** Starts over with an empty form and a reset stack: the submitted child can't be reopened. */
  function startNextChild() {
    const { orgaId } = newRightOwner;
    const organization = profileHandlerInfosVar().organizations?.find(
      (entry) => entry.orgaId === orgaId,
    );
    setProfileHandlerInfos({
      rightOwnerOperationType: 'NEW_CHILD',
      newRightOwner: toNewRightOwner({ orgaId, rightOwnerType: 'CHILD' }, organization),
    });
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'RightOwnerForm' }] }));
  }

  return (
    <Page testID="tivra-right-owner-validation">
      <View flex={1} justifyContent="center" gap="spacing400">
        <Text role="heading" variant="headingM" textAlign="center">
          {i18n.t('rightOwnersFileValidationScreen.title')}
        </Text>
        {updateRightsOwnerLoading ? (
          <View alignItems="center">
            <TivraSpinner size="medium" />
          </View>
        ) : (
          <ButtonPair>
            <Button
              type="secondary"
              label={i18n.t('rightOwnersFileValidationScreen.labelCtaYes')}
              onPress={() => void updateRightOwnersData(newRightOwner, startNextChild)}
            />
            <Button
              type="secondary"
              label={i18n.t('rightOwnersFileValidationScreen.labelCtaNo')}
              onPress={() => void updateRightOwnersData(newRightOwner)}
            />
          </ButtonPair>
        )}
      </View>
    </Page>
  );
}
