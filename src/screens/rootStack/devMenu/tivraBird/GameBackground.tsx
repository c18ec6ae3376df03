import { Image } from 'react-native';

import background from '@/assets/images/game-background.png';

import { appWindow } from './gameSizes';

export function GameBackground() {
  return <Image source={background} style={[{ position: 'absolute' }, appWindow]} />;
}
