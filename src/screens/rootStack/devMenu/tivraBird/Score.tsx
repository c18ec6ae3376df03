import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { useTivraBirdStates } from '@/core/state';
import { getFontFamily, Text } from '@qirv-uikit';

import { isLevelMark, POINTS } from './gameRules';
import { useGameOverEffect } from './useGameOverEffect';
import { useGameStateEffect } from './useGameStateEffect';

/** Counts the current run's score, and raises the level at certain scores. */
export function Score() {
  const { tivraBirdStates, setTivraBirdStates } = useTivraBirdStates();
  const { score: bestScore, level } = tivraBirdStates;
  const [score, setScore] = useState(0);

  useGameStateEffect(() => setScore((points) => points + POINTS));

  const raiseLevel = useEffectEvent(() => setTivraBirdStates({ level: level + 1 }));
  useEffect(() => {
    if (isLevelMark(score)) raiseLevel();
  }, [score]);

  useGameOverEffect(() => {
    if (score > bestScore) setTivraBirdStates({ score });
    setScore(0);
  });

  return (
    <Text style={[styles.score, getFontFamily('Inter', 'bold')]} testID="tivra-bird-score">
      {score}
    </Text>
  );
}

const styles = StyleSheet.create({
  score: {
    position: 'absolute',
    left: 24,
    top: 28,
    color: '#ffffff',
    textShadowColor: 'rgba(41, 28, 102, 0.4)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
    fontSize: 32,
    lineHeight: 40,
    fontVariant: ['tabular-nums'],
  },
});
