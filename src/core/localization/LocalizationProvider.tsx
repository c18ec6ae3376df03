import { useEffect, useState, type PropsWithChildren } from 'react';

import { i18n, type I18n } from '@/i18n';
import { LocalizationContext } from './LocalizationContext';

const initialValue = { i18n, changeLocalization: i18n.changeLanguage };

/** The same instance with a new identity, so that memoised screens render their new texts. */
function createNewReference(): I18n {
  return Object.create(i18n);
}

/** Re-renders the app when the language changes. */
export function LocalizationProvider({ children }: PropsWithChildren) {
  const [value, setValue] = useState(initialValue);

  useEffect(
    () => i18n.subscribe(() => setValue({ ...initialValue, i18n: createNewReference() })),
    [],
  );

  return <LocalizationContext value={value}>{children}</LocalizationContext>;
}
