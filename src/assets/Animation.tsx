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

const FADE_DURATION = 200;

const prefersReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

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
  const host = useRef<HTMLDivElement>(null);
  const [player, setPlayer] = useState<AnimationItem>();
  const [playCount, setPlayCount] = useState(0);
  const document = useAnimationDocument(source);
  const filters = JSON.stringify(colorFilters);
  const isPlaying = autoPlay || playCount > 0;

  const handleEnd = useEffectEvent(() => onEnd?.());
  const isUnmounting = useEffectEvent(() => host.current === null);

  useImperativeHandle(ref, () => ({ play: () => setPlayCount((count) => count + 1) }), []);

  useEffect(() => {
    if (!document) return;
    let item: AnimationItem | undefined;
    let isActive = true;
    const load = async () => {
      // Don't load the player for spinners that are gone within a moment, e.g. at start-up.
      await untilIdle();
      if (!isActive) return;
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      if (!isActive || !host.current) return;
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
      host.current.animate({ opacity: [0, 1] }, FADE_DURATION);
      item.addEventListener('complete', () => handleEnd());
      setPlayer(item);
    };
    load().catch((error: unknown) => console.warn('An animation cannot be played', error));
    return () => {
      isActive = false;
      item?.pause();
      if (isUnmounting()) setTimeout(() => item?.destroy(), MAX_EXIT_TIME);
      else item?.destroy();
      setPlayer(undefined);
    };
  }, [document, filters, loop, resizeMode]);

  useEffect(() => {
    player?.setSpeed(speed);
  }, [player, speed]);

  useEffect(() => {
    if (!player || !document || !isPlaying) return;
    if (!prefersReducedMotion()) return player.goToAndPlay(0, true);
    return playStills(document, {
      loop,
      showFrame: (frame) => player.goToAndStop(frame, true),
      onEnd: () => handleEnd(),
    });
  }, [player, document, loop, isPlaying, playCount]);

  return (
    <View {...viewProps}>
      <div ref={host} style={fill} aria-hidden />
    </View>
  );
}
