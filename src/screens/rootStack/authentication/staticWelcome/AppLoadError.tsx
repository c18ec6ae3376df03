import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization/LocalizationContext';
import { Card } from '@tivra-uikit/components/card/Card';
import { Text } from '@tivra-uikit/components/primitives/Text';
import { View } from '@tivra-uikit/components/primitives/View';

import { WelcomeLogo } from './WelcomeLogo';

/** Shown if the app's main chunk fails to load, and with it all other error screens. */
export function AppLoadError({ onRetry }: { onRetry: () => void }) {
  const { i18n } = useLocalization();
  return (
    <View
      testID="tivra-start-failure"
      backgroundColor="brand"
      alignItems="center"
      justifyContent="center"
      padding="200"
      gap="300"
      style={StyleSheet.absoluteFill}
    >
      <WelcomeLogo />
      <Text role="alert" variant="headingMd" color="white" textAlign="center">
        {i18n.t('offlineScreen.title')}
      </Text>
      <Card
        padding="200"
        backgroundColor="neutralBackgroundBase"
        contentContainerStyle={{ alignItems: 'center' }}
        onPress={onRetry}
      >
        <Text variant="titleMd">{i18n.t('genericErrorScreen.refetchButtonLabel')}</Text>
      </Card>
    </View>
  );
}
