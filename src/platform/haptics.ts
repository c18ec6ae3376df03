import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** A light tap in the hand, on phones that have one. */
export function tapLightly() {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
}

/** For what changes something. */
export function tapFirmly() {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined);
}
