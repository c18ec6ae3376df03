import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Assets } from '@/assets';
import { AutoHeightImage } from '@/shared/components';
import { useScreenSpacing } from '@qirv-uikit';

export function WelcomeLogo() {
  const { top } = useSafeAreaInsets();
  const { isLarge } = useScreenSpacing();
  return (
    <View style={[styles.place, { top: top + (isLarge ? 16 : 8) }]}>
      <AutoHeightImage source={Assets.TIVRA_LOGO_TEXT_WHITE} width={100} alt="Tivra" />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
});
