/** Whether a row lies open once it is let go, after this way since it was touched. */
export function staysOpen(wasOpen: boolean, translation: number, threshold: number) {
  'worklet';
  return wasOpen ? translation <= threshold : translation < -threshold;
}
