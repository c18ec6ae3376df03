import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import { system } from '@/platform/system';
import { useTileIcon } from '@/shared/components';
import { Page } from '@/shared/page';
import { BaseCard, chatIcon, faceIcon, Icon, lockIcon, Text, View } from '@qirv-uikit';

import type { AccountStackParams } from '../routes';

/** The identity provider's page offers biometric sign-in on Android and from iOS 17. */
const hasBiometricSignIn = system.os === 'android' || Number.parseInt(system.osVersion, 10) >= 17;

/** Notification and sign-in settings. */
export function AccountSettingsScreen() {
  const { i18n } = useLocalization();
  const toTileIcon = useTileIcon();
  const { navigate } = useNavigation<NativeStackNavigationProp<AccountStackParams>>();
  const { biometric } = useAppFeatures().appFeatures;
  return (
    <Page>
      <SettingCard
        name="notification"
        icon={toTileIcon(chatIcon, 'Blue')}
        title={i18n.t('accountSettingsScreen.communicationTitle')}
        description={i18n.t('accountSettingsScreen.communicationDescription')}
        onPress={() => navigate('Communications')}
      />
      <SettingCard
        name="connection"
        icon={toTileIcon(lockIcon, 'Orange')}
        title={i18n.t('accountSettingsScreen.connectionTitle')}
        description={i18n.t('accountSettingsScreen.connectionDescription')}
        onPress={() => navigate('ConnectionDetail')}
      />
      {biometric.isBiometricsSupported && hasBiometricSignIn && (
        <SettingCard
          name="biometric"
          icon={toTileIcon(faceIcon, 'Mint')}
          title={i18n.t('accountSettingsScreen.biometricTitle')}
          description={i18n.t(
            system.os === 'ios'
              ? 'accountSettingsScreen.biometricDescriptionIOS'
              : 'accountSettingsScreen.biometricDescriptionAndroid',
          )}
          onPress={() => navigate('Biometric')}
        />
      )}
    </Page>
  );
}

interface SettingCardProps {
  name: string;
  icon: string;
  title: string;
  description: string;
  onPress: () => void;
}

function SettingCard({ name, icon, title, description, onPress }: SettingCardProps) {
  return (
    <BaseCard
      variant="optionCard"
      borderRadius="radii100"
      flexDirection="row"
      flexGrow={0}
      alignItems="center"
      gap="spacing200"
      padding="spacing200"
      testID={`tivra-optionCard-${name}`}
      onPress={onPress}
    >
      <Icon svg={icon} size={32} />
      <View flex={1}>
        {/* In a larger font, long words would not fit next to the icon. */}
        <Text variant="bodyM2" maxFontSizeMultiplier={1.6}>
          {title}
        </Text>
        <Text variant="bodyS2" color="grey600">
          {description}
        </Text>
      </View>
    </BaseCard>
  );
}
