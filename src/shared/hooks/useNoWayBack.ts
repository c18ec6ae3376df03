import { useFocusEffect } from '@react-navigation/native';

import { backButton } from '@/platform/backButton';

const hold = () => backButton.subscribe(() => true);

/** Android's back button does not leave the screen. It still leaves those that open over it. */
export function useNoWayBack() {
  useFocusEffect(hold);
}
