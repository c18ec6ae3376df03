import { Image, StyleSheet } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { Text, View } from '@tivra-uikit/components/primitives';

/** The home of people whose administrator has opened nothing for them yet. */
export function EmptyScreen() {
  const { i18n } = useLocalization();
  return (
    <View
      flex={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor="neutralBackgroundBase"
      overflow="hidden"
    >
      <Image source={Assets.EMPTY_SCREEN_BACKGROUND} style={styles.background} />
      <Image source={Assets.HUMAN_EMPTY_MODULE} />
      <View gap="400" marginHorizontal="500" marginTop="500">
        <Text role="heading" variant="headingSm" textAlign="center">
          {i18n.t('emptyScreen.title')}
        </Text>
        <Text variant="bodyNormalMd" color="neutralForegroundPowerful" textAlign="center">
          {i18n.t('emptyScreen.description')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    top: -200,
    width: '100%',
    height: 'auto',
    aspectRatio: 390 / 560,
  },
});
