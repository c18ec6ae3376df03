import type { AnimationDocument } from './AnimationProps';

const stillFrames = ({ markers = [], ip, op }: AnimationDocument): readonly number[] => {
  const marked = markers.filter(({ cm }) => cm.startsWith('still')).map(({ tm }) => tm);
  return marked.length > 0 ? marked : [Math.floor((ip + op) / 2)];
};

interface StillsOptions {
  loop: boolean;
  showFrame: (frame: number) => void;
  onEnd: () => void;
}

/**
 * Reduced-motion playback: a loop shows one still frame; other animations step through their stills
 * and end after their usual duration. Returns a function that cancels it.
 */
export function playStills(
  document: AnimationDocument,
  { loop, showFrame, onEnd }: StillsOptions,
): () => void {
  const [first = 0, ...others] = stillFrames(document);
  showFrame(first);
  if (loop) return () => {};
  const duration = ((document.op - document.ip) / document.fr) * 1000;
  const interval = duration / (others.length + 1);
  const timers = others.map((frame, index) => setTimeout(showFrame, interval * (index + 1), frame));
  timers.push(setTimeout(onEnd, duration));
  return () => timers.forEach(clearTimeout);
}
