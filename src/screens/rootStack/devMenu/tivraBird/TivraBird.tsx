import { Pressable, StyleSheet, View } from 'react-native';

import { useTivraBirdStates } from '@/core/state';
import { DefaultTivraHeader } from '@/shared/headers';
import { TivraBackHeader, useTheme } from '@tivra-uikit';

import { Bird } from './Bird';
import { GameBackground } from './GameBackground';
import { FALL_INTERVAL, FALL_PAUSE, LONG_PRESS_JUMP, TAP_JUMP } from './gameRules';
import { GetReady } from './GetReady';
import { GetReadyClickArea } from './GetReadyClickArea';
import { Obstacles } from './Obstacles';
import { Pause } from './Pause';
import { PauseButtonArea } from './PauseButtonArea';
import { Score } from './Score';
import { useBirdActions } from './useBirdActions';
import { useGameActions } from './useGameActions';
import { useGameStateEffect } from './useGameStateEffect';

/** Easter egg in the developer menu. Not translated. */
export function TivraBird() {
  const { colors } = useTheme();
  const { tivraBirdStates, reset } = useTivraBirdStates();
  const { state, score } = tivraBirdStates;
  const { gameRestarted } = useGameActions();
  const { jump, keepFalling } = useBirdActions();
  const fallRef = useGameStateEffect(keepFalling, FALL_INTERVAL);

  const lift = (dy: number) => {
    clearTimeout(fallRef.current);
    jump(dy);
    fallRef.current = setTimeout(() => {
      fallRef.current = setInterval(keepFalling, FALL_INTERVAL);
    }, FALL_PAUSE);
  };

  const tap = () => {
    if (state === 'paused') return;
    if (state === 'game-over') return gameRestarted();
    lift(TAP_JUMP);
  };

  return (
    <View style={styles.screen}>
      <DefaultTivraHeader
        title={`High Score : ${score}`}
        style={{ backgroundColor: colors.brand }}
        options={{
          headerTitleStyle: { color: colors.white },
          headerLeft: () => <TivraBackHeader color={colors.white} goBackCallback={reset} />,
        }}
      />
      <View style={styles.game}>
        <Pressable
          testID="tivra-bird-game"
          onPress={tap}
          onLongPress={() => lift(LONG_PRESS_JUMP)}
          style={[styles.game, { backgroundColor: colors.mainBackground }]}
        >
          <GameBackground />
          <Obstacles />
          <Score />
          <Pause />
          <Bird />
          <GetReady />
        </Pressable>
        <PauseButtonArea />
      </View>
      <GetReadyClickArea />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  game: { flex: 1, overflow: 'hidden' },
});
