import type { AnimationDocument } from './AnimationProps';

const stillFrames = ({ markers = [], ip, op }: AnimationDocument): readonly number[] => {
  const marked = markers.filter(({ cm }) => cm.startsWith('still')).map(({ tm }) => tm);
  return marked.length > 0 ? marked : [Math.floor((ip + op) / 2)];
};

interface Stage {
  loop: boolean;
  show: (frame: number) => void;
  end: () => void;
}

/**
 * Reduced-motion playback: a loop shows one still frame; other animations step through their stills
 * and end after their usual duration. Returns a cancel function.
 */
export function playStills(document: AnimationDocument, { loop, show, end }: Stage): () => void {
  const [first = 0, ...others] = stillFrames(document);
  show(first);
  if (loop) return () => {};
  const duration = ((document.op - document.ip) / document.fr) * 1000;
  const page = duration / (others.length + 1);
  const timers = others.map((frame, index) => setTimeout(show, page * (index + 1), frame));
  timers.push(setTimeout(end, duration));
  return () => timers.forEach(clearTimeout);
}
