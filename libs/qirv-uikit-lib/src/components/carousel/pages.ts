/** Distance from the current page: 0 is current, 1 next, -1 previous. Wraps around if `loop`. */
export function pageOffset(index: number, progress: number, length: number, loop: boolean) {
  'worklet';
  if (!loop || length < 2) return index - progress;
  const ahead = (((index - progress) % length) + length) % length;
  return ahead > length / 2 ? ahead - length : ahead;
}

/** Page number of a progress that may have wrapped around several times. */
export function wrapProgress(progress: number, length: number) {
  'worklet';
  return length ? ((progress % length) + length) % length : 0;
}
