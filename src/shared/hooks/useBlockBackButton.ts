import { useFocusEffect } from '@react-navigation/native';

import { backButton } from '@/platform/backButton';

const blockBackButton = () => backButton.subscribe(() => true);

/** Keeps Android's back button from leaving the screen. Screens on top of it can still be left. */
export function useBlockBackButton() {
  useFocusEffect(blockBackButton);
}
