import { Pressable, StyleSheet } from 'react-native';

import { useLocalization } from '@/core/localization';
import { Text } from '@qirv-uikit';

/** The way from a short notice to the page that explains it. */
export function ReadMore({ onPress }: { onPress: () => void }) {
  const { i18n } = useLocalization();
  return (
    <Pressable
      role="button"
      testID="tivra-purchase-error-snackbar-cta"
      onPress={onPress}
      style={({ pressed }) => [styles.action, { opacity: pressed ? 0.6 : 1 }]}
    >
      <Text color="white" weight="bold">
        {i18n.t('purchaseErrorSnackbar.CTALabel')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  action: { justifyContent: 'center', minWidth: 44, padding: 16 },
});
