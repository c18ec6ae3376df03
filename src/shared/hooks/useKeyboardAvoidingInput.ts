import { useFocusEffect } from '@react-navigation/native';

import { avoidKeyboard } from '../keyboard/avoidKeyboard';

/** While its screen is in front, the focused input stands above the keyboard. */
export function useKeyboardAvoidingInput() {
  useFocusEffect(avoidKeyboard);
}
