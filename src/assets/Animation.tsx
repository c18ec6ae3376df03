import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import type { AnimationProps } from './AnimationProps';
import { playStills } from './playStills';
import { recolorLayers } from './recolorLayers';
import { useAnimationDocument } from './useAnimationDocument';

const fill = { width: '100%', height: '100%' } as const;

const untilIdle = () =>
  new Promise<unknown>((resolve) => {
    if ('requestIdleCallback' in window) requestIdleCallback(resolve, { timeout: 300 });
    else setTimeout(resolve);
  });

/** How long (ms) an unmounted screen may stay visible while it animates out. */
const MAX_EXIT_TIME = 1000;

const FADE = 200;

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
  const hasLeft = useEffectEvent(() => host.current === null);

  useImperativeHandle(ref, () => ({ play: () => setPlays((count) => count + 1) }), []);

  useEffect(() => {
    if (!document) return;
    let item: AnimationItem | undefined;
    let wanted = true;
    const load = async () => {
      // Don't load the player for spinners that are gone within a moment, e.g. at start-up.
      await untilIdle();
      if (!wanted) return;
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (!wanted || !host.current) return;
      item = lottie.loadAnimation({
        container: host.current,
        renderer: 'svg',
        loop,
        autoplay: false,
        // lottie-web mutates its animationData.
        animationData: structuredClone(recolorLayers(document, JSON.parse(filters))),
        rendererSettings: {
          preserveAspectRatio: resizeMode === 'cover' ? 'xMidYMid slice' : 'xMidYMid meet',
        },
      });
      // Loaded after everything around it: fade in.
      host.current.animate({ opacity: [0, 1] }, FADE);
      item.addEventListener('complete', () => end());
      setPlayer(item);
    };
    load().catch((error: unknown) => console.warn('An animation cannot be played', error));
    return () => {
      wanted = false;
      item?.pause();
      if (hasLeft()) setTimeout(() => item?.destroy(), MAX_EXIT_TIME);
      else item?.destroy();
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
