import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import wingsDown from '@/assets/images/game-bird-down.png';
import wingsLevel from '@/assets/images/game-bird-level.png';
import wingsUp from '@/assets/images/game-bird-up.png';
import { useTivraBirdStates } from '@/core/state';

import { spring } from './gameRules';
import { useBirdActions } from './useBirdActions';
import { useGameOverEffect } from './useGameOverEffect';

const pictures = { ideal: wingsLevel, goingup: wingsUp, goingdown: wingsDown };
type Direction = keyof typeof pictures;
const directions: readonly Direction[] = ['ideal', 'goingup', 'goingdown'];

function useDirection(y: number): Direction {
  const [flight, setFlight] = useState<{ y: number; direction: Direction }>({
    y: 0,
    direction: 'ideal',
  });
  if (flight.y !== y) setFlight({ y, direction: y < flight.y ? 'goingup' : 'goingdown' });
  return flight.direction;
}

export function Bird() {
  const { x, y, width, height } = useTivraBirdStates().tivraBirdStates.birdState;
  const { resetBird } = useBirdActions();
  const direction = useDirection(y);
  const drawnY = useSharedValue(y);

  useGameOverEffect(resetBird);

  useEffect(() => {
    drawnY.set(withSpring(y, spring));
  }, [y, drawnY]);

  const fly = useAnimatedStyle(() => ({ transform: [{ translateY: drawnY.get() }] }));

  // Keep all three images mounted: changing the source of a single one would flicker at first.
  return (
    <Animated.View testID="tivra-bird" style={[styles.bird, { left: x, width, height }, fly]}>
      {directions.map((name) => (
        <Image
          key={name}
          source={pictures[name]}
          resizeMode="contain"
          style={[styles.picture, { opacity: name === direction ? 1 : 0 }]}
        />
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bird: { position: 'absolute', top: 0 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
