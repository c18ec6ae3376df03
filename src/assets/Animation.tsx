import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './AnimationProps';
import { playStills } from './playStills';
import { recolorLayers } from './recolorLayers';
import { useAnimationDocument } from './useAnimationDocument';

const fill = { width: '100%', height: '100%' } as const;

const wantsNoMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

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
  const host = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const [plays, setPlays] = useState(0);
  const document = useAnimationDocument(source);
  const filters = JSON.stringify(colorFilters);
  const playing = autoPlay || plays > 0;

  const end = useEffectEvent(() => onEnd?.());

  useImperativeHandle(ref, () => ({ play: () => setPlays((count) => count + 1) }), []);

  useEffect(() => {
    if (!document) return;
    let item: AnimationItem | undefined;
    let wanted = true;
    import('lottie-web/build/player/lottie_light').then(({ default: lottie }) => {
      if (!wanted || !host.current) return;
      item = lottie.loadAnimation({
        container: host.current,
        renderer: 'svg',
        loop,
        autoplay: false,
        // The player writes into what it is given.
        animationData: structuredClone(recolorLayers(document, JSON.parse(filters))),
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      item.addEventListener('complete', () => end());
      setPlayer(item);
    });
    return () => {
      wanted = false;
      item?.destroy();
      setPlayer(undefined);
    };
  }, [document, filters, loop, resizeMode]);

  useEffect(() => {
    player?.setSpeed(speed);
  }, [player, speed]);

  useEffect(() => {
    if (!player || !document || !playing) return;
    if (!wantsNoMotion()) return player.goToAndPlay(0, true);
    return playStills(document, {
      loop,
      show: (frame) => player.goToAndStop(frame, true),
      end: () => end(),
    });
  }, [player, document, loop, playing, plays]);

  return (
    <View {...box}>
      <div ref={host} style={fill} aria-hidden />
    </View>
  );
}
