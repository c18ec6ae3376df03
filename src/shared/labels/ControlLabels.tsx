import type { PropsWithChildren } from 'react';

import { useLocalization } from '@/core/localization';
import type { LanguageCode } from '@/i18n';
import {
  ControlLabelsContext,
  englishLabels,
  type ControlLabels as ControlLabelTexts,
} from '@tivra-uikit';

const labels: Record<LanguageCode, ControlLabelTexts> = {
  fr: {
    close: 'Fermer',
    clear: 'Effacer',
    back: 'Retour',
    more: 'Plus d’actions',
    pause: 'Arrêter le défilement',
    resume: 'Reprendre le défilement',
    attention: 'À vérifier',
    refused: 'refusé',
    newItems: (count) => `nouveautés : ${count}`,
    step: (current, total) => `Étape ${current} sur ${total}`,
    position: (current, total) => `${current} sur ${total}`,
  },
  en: englishLabels,
  nl: {
    close: 'Sluiten',
    clear: 'Wissen',
    back: 'Terug',
    more: 'Meer acties',
    pause: 'Bewegen stoppen',
    resume: 'Bewegen hervatten',
    attention: 'Vraagt je aandacht',
    refused: 'geweigerd',
    newItems: (count) => `${count} nieuw`,
    step: (current, total) => `Stap ${current} van ${total}`,
    position: (current, total) => `${current} van ${total}`,
  },
};

/** Accessibility labels for controls without a text of their own. */
export function ControlLabels({ children }: PropsWithChildren) {
  const { i18n } = useLocalization();
  return (
    <ControlLabelsContext value={labels[i18n.resolvedLanguage]}>{children}</ControlLabelsContext>
  );
}
