import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** Light haptic feedback, on phones that support it. */
export function tapLightly() {
  impactAsync(ImpactFeedbackStyle.Light).catch(() => undefined);
}

/** Stronger feedback, for actions that change something. */
export function tapFirmly() {
  impactAsync(ImpactFeedbackStyle.Medium).catch(() => undefined);
}
