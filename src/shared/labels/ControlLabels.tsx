import { ControlLabelsContext } from '@tivra-uikit';
import type { PropsWithChildren } from 'react';

import { useLocalization } from '@/core/localization';

const labels = {
  fr: { close: 'Fermer', clear: 'Effacer', back: 'Retour', more: 'Plus d’actions' },
  en: { close: 'Close', clear: 'Clear', back: 'Back', more: 'More actions' },
  nl: { close: 'Sluiten', clear: 'Wissen', back: 'Terug', more: 'Meer acties' },
};

/** What screen readers say of controls that show no text of their own. */
export function ControlLabels({ children }: PropsWithChildren) {
  const { i18n } = useLocalization();
  return (
    <ControlLabelsContext value={labels[i18n.resolvedLanguage]}>{children}</ControlLabelsContext>
  );
}
