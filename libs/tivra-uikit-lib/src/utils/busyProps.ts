import { Platform } from 'react-native';

/**
 * For buttons with a loading state. Without an `aria-label`, TalkBack would only call the button
 * "busy" once it has been loading, even after that.
 */
export const busyProps = (isBusy: boolean, ...labelParts: (string | undefined)[]) => ({
  'aria-busy': isBusy,
  ...(Platform.OS === 'android' && {
    'aria-label': labelParts.filter(Boolean).join(', ') || undefined,
  }),
});
