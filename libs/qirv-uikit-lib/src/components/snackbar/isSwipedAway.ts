export const SWIPE_DISTANCE = 60;

export function isSwipedAway(translation: number) {
  'worklet';
  return Math.abs(translation) > SWIPE_DISTANCE;
}
