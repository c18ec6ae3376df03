import { Pressable, StyleSheet } from 'react-native';

import { useTivraBirdStates } from '@/core/state';

import { useGameActions } from './useGameActions';

/** Touch target over the pause icon. */
export function PauseButtonArea() {
  const { state } = useTivraBirdStates().tivraBirdStates;
  const { gamePaused, gameResumed } = useGameActions();
  if (state === 'ideal') return null;
  const isPaused = state === 'paused';
  return (
    <Pressable
      role="button"
      aria-label={isPaused ? 'Play' : 'Pause'}
      testID="tivra-bird-pause"
      onPress={isPaused ? gameResumed : gamePaused}
      style={styles.area}
    />
  );
}

const styles = StyleSheet.create({
  area: { position: 'absolute', right: 15, top: 45, width: 65, height: 65, opacity: 0.5 },
});
