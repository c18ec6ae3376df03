export const SWIPE_DISTANCE = 60;

/** Exactly the distance is not enough: the bar springs back. */
export function isSwipedAway(translation: number) {
  'worklet';
  return Math.abs(translation) > SWIPE_DISTANCE;
}
