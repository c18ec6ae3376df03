import { createContext } from 'react';

interface AccordionItemContextValue {
  label: string;
  onPress: () => void;
}

export const AccordionItemContext = createContext<AccordionItemContextValue>({
  label: '',
  onPress: () => {},
});
