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
  ...box
}: AnimationProps) {
  const player = useRef<LottieView>(null);
  const [plays, setPlays] = useState(0);
  const [still, setStill] = useState(0);
  const document = useAnimationDocument(source);
  const wantsNoMotion = useReducedMotion();
  const playing = autoPlay || plays > 0;

  const end = useEffectEvent(() => onEnd?.());

  useImperativeHandle(ref, () => ({ play: () => setPlays((count) => count + 1) }), []);

  useEffect(() => {
    if (!document || !playing) return;
    if (wantsNoMotion) return playStills(document, { loop, show: setStill, end: () => end() });
    player.current?.reset();
    player.current?.play();
  }, [document, loop, playing, plays, wantsNoMotion]);

  return (
    <View {...box}>
      {document && (
        <LottieView
          ref={player}
          source={recolorLayers(document, colorFilters)}
          loop={loop}
          speed={speed}
          resizeMode={resizeMode}
          style={styles.player}
          onAnimationFinish={(isCancelled) => !isCancelled && onEnd?.()}
          {...(wantsNoMotion ? { progress: still / document.op } : {})}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  player: { width: '100%', height: '100%' },
});
