/** Whether a row is open after a swipe by `translation`. */
export function isOpenAfterSwipe(wasOpen: boolean, translation: number, threshold: number) {
  'worklet';
  return wasOpen ? translation <= threshold : translation < -threshold;
}
