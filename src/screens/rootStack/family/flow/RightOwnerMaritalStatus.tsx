import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { View } from 'react-native';

import { TivraSpinner } from '@/assets';
import { useLocalization } from '@/core/localization';
import { Page } from '@/shared/page';
import { OptionCard, Text } from '@qirv-uikit';

import type { FlowParams } from './steps';
import { useNewRightOwner } from './useNewRightOwner';
import { useUpdateRightOwner } from './useUpdateRightOwner';

const choices = [
  { relationship: 'SINGLE', label: 'rightOwnerMaritalStatus.single' },
  { relationship: 'MARRIAGE', label: 'rightOwnerMaritalStatus.marriage' },
  { relationship: 'PACS', label: 'rightOwnerMaritalStatus.pacs' },
] as const;

/** Asks for the marital status. "Single" is submitted right away. */
export function RightOwnerMaritalStatus() {
  const { i18n } = useLocalization();
  const { navigate } = useNavigation<NativeStackNavigationProp<FlowParams>>();
  const { newRightOwner, change } = useNewRightOwner();
  const { updateRightOwnersData, updateRightsOwnerLoading } = useUpdateRightOwner();

  function choose(relationship: (typeof choices)[number]['relationship']) {
    change({ relationship });
    if (relationship === 'SINGLE') void updateRightOwnersData({ ...newRightOwner, relationship });
    else navigate('RightOwnerForm');
  }

  return (
    <Page testID="tivra-right-owner-marital-status">
      <Text role="heading" variant="headingM">
        {i18n.t('rightOwnerMaritalStatus.title')}
      </Text>
      <View style={{ gap: 16 }}>
        {choices.map(({ relationship, label }) => (
          <OptionCard
            key={relationship}
            // Not a radio button: a press moves on immediately.
            role="button"
            aria-checked={undefined}
            aria-current={relationship === newRightOwner.relationship}
            accessibilityState={{ selected: relationship === newRightOwner.relationship }}
            title={i18n.t(label)}
            isSelected={relationship === newRightOwner.relationship}
            disabled={updateRightsOwnerLoading}
            onPress={() => choose(relationship)}
          />
        ))}
      </View>
      {updateRightsOwnerLoading && (
        <View style={{ alignItems: 'center' }}>
          <TivraSpinner size="medium" />
        </View>
      )}
    </Page>
  );
}
