import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import logo from '@/assets/images/tivra-large-mono-white.png';
import { pickDensity } from '@/assets/pickDensity';
import { useScreenSpacing } from '@qirv-uikit/components/primitives/useScreenSpacing';

export function WelcomeLogo() {
  const { top } = useSafeAreaInsets();
  const { isLarge } = useScreenSpacing();
  return (
    <View style={[styles.container, { top: top + (isLarge ? 16 : 8) }]}>
      <Image source={pickDensity(logo)} style={styles.logo} alt="Tivra" />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
  logo: { width: 100, height: 40 },
});
