import { Image, StyleSheet } from 'react-native';

import getReady from '@/assets/images/game-ready.png';
import { useTivraBirdStates } from '@/core/state';

import { phoneScreen } from './gameSizes';

export function GetReady() {
  const { state } = useTivraBirdStates().tivraBirdStates;
  if (state !== 'ideal') return null;
  return <Image source={getReady} resizeMode="contain" style={styles.picture} />;
}

const styles = StyleSheet.create({
  picture: {
    position: 'absolute',
    left: phoneScreen.width / 2 - 100,
    top: phoneScreen.height / 5,
    width: phoneScreen.width / 2,
    height: phoneScreen.height / 2,
  },
});
