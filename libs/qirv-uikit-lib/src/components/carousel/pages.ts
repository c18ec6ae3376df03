/** Where a page stands: 0 in front, 1 the next, -1 the one before; a loop has no ends. */
export function pageOffset(index: number, progress: number, length: number, loop: boolean) {
  'worklet';
  if (!loop || length < 2) return index - progress;
  const ahead = (((index - progress) % length) + length) % length;
  return ahead > length / 2 ? ahead - length : ahead;
}

/** The page number of a progress that may have gone round several times. */
export function wrapProgress(progress: number, length: number) {
  'worklet';
  return length ? ((progress % length) + length) % length : 0;
}
