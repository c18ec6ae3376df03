import { createContext } from 'react';
import type { GestureResponderEvent } from 'react-native';

interface AccordionItemContextValue {
  label: string;
  onPress?: (event: GestureResponderEvent) => void;
}

/** Passes a row's label and press handler to its custom content. */
export const AccordionItemContext = createContext<AccordionItemContextValue>({
  label: '',
  onPress: () => {},
});
