import LottieView from 'lottie-react-native';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import type { AnimationProps } from './AnimationProps';
import { playStills } from './playStills';
import { recolorLayers } from './recolorLayers';
import { useAnimationDocument } from './useAnimationDocument';

export function Animation({
  source,
  autoPlay = true,
  loop = true,
  speed = 1,
  resizeMode = 'contain',
  colorFilters = [],
  onEnd,
  ref,
  ...viewProps
}: AnimationProps) {
  const player = useRef<LottieView>(null);
  const [playCount, setPlayCount] = useState(0);
  const [stillFrame, setStillFrame] = useState(0);
  const document = useAnimationDocument(source);
  const prefersReducedMotion = useReducedMotion();
  const isPlaying = autoPlay || playCount > 0;

  const handleEnd = useEffectEvent(() => onEnd?.());

  useImperativeHandle(ref, () => ({ play: () => setPlayCount((count) => count + 1) }), []);

  useEffect(() => {
    if (!document || !isPlaying) return;
    if (prefersReducedMotion)
      return playStills(document, { loop, showFrame: setStillFrame, onEnd: () => handleEnd() });
    player.current?.reset();
    player.current?.play();
  }, [document, loop, isPlaying, playCount, prefersReducedMotion]);

  return (
    <View {...viewProps}>
      {document && (
        <LottieView
          ref={player}
          source={recolorLayers(document, colorFilters)}
          loop={loop}
          speed={speed}
          resizeMode={resizeMode}
          style={styles.player}
          onAnimationFinish={(isCancelled) => !isCancelled && onEnd?.()}
          {...(prefersReducedMotion ? { progress: stillFrame / document.op } : {})}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: { width: '100%', height: '100%' },
});
