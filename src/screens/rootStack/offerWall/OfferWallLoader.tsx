import { Animation, Assets } from '@/assets';
import { useLocalization } from '@/core/localization';
import { Text, useScreenSpacing, View } from '@qirv-uikit';

/** Shown while a wallet's shops are loading. */
export function OfferWallLoader({ testID }: { testID?: string }) {
  const { i18n } = useLocalization();
  const { margin } = useScreenSpacing();
  return (
    <View
      testID={testID}
      flex={1}
      alignItems="center"
      justifyContent="center"
      style={{ paddingHorizontal: margin }}
    >
      <View width="100%" aspectRatio={2}>
        <Animation source={Assets.OFFER_WALL_LOADING} resizeMode="cover" style={{ flex: 1 }} />
      </View>
      <Text variant="headingM" textAlign="center" marginTop="spacing300">
        {i18n.t('offerwallLoader.title')}
      </Text>
      <Text variant="bodyM1" color="grey700" textAlign="center" marginTop="spacing100">
        {i18n.t('offerwallLoader.description')}
      </Text>
    </View>
  );
}
