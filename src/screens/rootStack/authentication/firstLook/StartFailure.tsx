import { StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization/LocalizationContext';
import { Card } from '@tivra-uikit/components/card/Card';
import { Text } from '@tivra-uikit/components/primitives/Text';
import { View } from '@tivra-uikit/components/primitives/View';

/** The app itself has not arrived, and with it everything that could say so more prettily. */
export function StartFailure({ onRetry }: { onRetry: () => void }) {
  const { i18n } = useLocalization();
  return (
    <View
      testID="tivra-start-failure"
      backgroundColor="neutralBackgroundBase"
      alignItems="center"
      justifyContent="center"
      padding="300"
      gap="300"
      style={StyleSheet.absoluteFill}
    >
      <Text role="alert" variant="headingMd" textAlign="center">
        {i18n.t('offlineScreen.title')}
      </Text>
      <Card padding="200" backgroundColor="brand" onPress={onRetry}>
        <Text variant="titleMd" color="white">
          {i18n.t('genericErrorScreen.refetchButtonLabel')}
        </Text>
      </Card>
    </View>
  );
}
