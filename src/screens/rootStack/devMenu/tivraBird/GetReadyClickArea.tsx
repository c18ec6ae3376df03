import { Pressable } from 'react-native';

import { useTivraBirdStates } from '@/core/state';

import { phoneScreen } from './gameSizes';
import { useGameActions } from './useGameActions';

/** Covers the screen, so that a press anywhere starts the game. */
export function GetReadyClickArea() {
  const { state } = useTivraBirdStates().tivraBirdStates;
  const { gameStarted } = useGameActions();
  if (state !== 'ideal') return null;
  return (
    <Pressable
      role="button"
      aria-label="Start"
      testID="tivra-bird-start"
      onPress={gameStarted}
      style={[{ position: 'absolute', left: 0, top: 0 }, phoneScreen]}
    />
  );
}
