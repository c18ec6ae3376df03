import { Image } from 'react-native';

import pause from '@/assets/images/game-pause.png';
import play from '@/assets/images/game-play.png';
import { useTivraBirdStates } from '@/core/state';

import { phoneScreen } from './gameSizes';

const pauseStyle = { left: phoneScreen.width - 65, top: 50, width: 50, height: 50 };
const playStyle = { left: phoneScreen.width - 75, top: 40, width: 70, height: 70 };

export function Pause() {
  const { state } = useTivraBirdStates().tivraBirdStates;
  if (state === 'ideal') return null;
  const isRunning = state === 'running';
  return (
    <Image
      source={isRunning ? pause : play}
      style={[{ position: 'absolute' }, isRunning ? pauseStyle : playStyle]}
    />
  );
}
