import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import pipeDown from '@/assets/images/game-pipe-down.png';
import pipeUp from '@/assets/images/game-pipe-up.png';
import { useTivraBirdStates } from '@/core/state';

import { isPipeShown, PIPE_INTERVAL, pipeStep, spring, type Pipe } from './gameRules';
import { appWindow } from './gameSizes';
import { pipePositions } from './pipePositions';
import { useGameOver } from './useGameOver';
import { useGameStateEffect } from './useGameStateEffect';

export function Obstacle({ pipe }: { pipe: Pipe }) {
  const { id, y, width, height } = pipe;
  const { level } = useTivraBirdStates().tivraBirdStates;
  const [x, setX] = useState(pipe.x);
  const drawnX = useSharedValue(pipe.x);

  useGameStateEffect(() => setX((previous) => previous - pipeStep(level)), PIPE_INTERVAL);
  useGameOver({ x, y, width, height });

  useEffect(() => {
    pipePositions.set(id, x);
    drawnX.set(withSpring(x, spring));
  }, [id, x, drawnX]);

  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: drawnX.get() }] }));
  const opacity = isPipeShown(x, appWindow) ? 1 : 0;

  return (
    <Animated.Image
      source={y === 0 ? pipeDown : pipeUp}
      resizeMode="stretch"
      testID="tivra-bird-pipe"
      style={[styles.pipe, { top: y, width, height, opacity }, slide]}
    />
  );
}

const styles = StyleSheet.create({ pipe: { position: 'absolute', left: 0 } });
