import { createContext } from 'react';
import type { GestureResponderEvent } from 'react-native';

interface AccordionItemContextValue {
  label: string;
  onPress?: (event: GestureResponderEvent) => void;
}

/** What a row tells its content. */
export const AccordionItemContext = createContext<AccordionItemContextValue>({
  label: '',
  onPress: () => {},
});
