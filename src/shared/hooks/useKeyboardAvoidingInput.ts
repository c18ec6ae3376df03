import { useFocusEffect } from '@react-navigation/native';

import { avoidKeyboard } from '../keyboard/avoidKeyboard';

/** Keeps the focused input above the keyboard while the screen is focused. */
export function useKeyboardAvoidingInput() {
  useFocusEffect(avoidKeyboard);
}
