import { createContext, useContext } from 'react';

import { i18n, type I18n } from '@/i18n';

type Localization = {
  i18n: I18n;
  changeLocalization: (languageCode: string) => Promise<void>;
};

export const LocalizationContext = createContext<Localization>({
  i18n,
  changeLocalization: async () => undefined,
});

export const useLocalization = (): Localization => useContext(LocalizationContext);
