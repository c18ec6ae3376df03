import { Image, StyleSheet, useWindowDimensions } from 'react-native';

import { Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { Text, View } from '@tivra-uikit';

import { AutoHeightImage } from '../AutoHeightImage';

/** The home of users for whom their administrator hasn't activated anything yet. */
export function EmptyScreen() {
  const { i18n } = useLocalization();
  const { width } = useWindowDimensions();
  return (
    <View
      flex={1}
      alignItems="center"
      justifyContent="center"
      backgroundColor="neutralBackgroundBase"
      overflow="hidden"
    >
      <View alignItems="center">
        <AutoHeightImage
          source={Assets.EMPTY_SCREEN_BACKGROUND}
          width={width}
          style={styles.background}
        />
        <Image source={Assets.HUMAN_EMPTY_MODULE} />
      </View>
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

// Anchored to the bottom, so that its curve stays under the figure's feet at any page height.
const styles = StyleSheet.create({ background: { position: 'absolute', bottom: -24 } });
