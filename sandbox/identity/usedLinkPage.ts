import { identityPage, languageOf } from './identityPage.ts';

const texts = {
  fr: {
    title: 'Lien déjà utilisé',
    lead: 'Ce lien ne peut servir qu’une fois. Demandez-en un autre.',
    cancel: 'Fermer',
  },
  en: {
    title: 'Link already used',
    lead: 'This link works only once. Ask for another one.',
    cancel: 'Close',
  },
  nl: {
    title: 'Link al gebruikt',
    lead: 'Deze link werkt maar één keer. Vraag een nieuwe aan.',
    cancel: 'Sluiten',
  },
};

/** Shown instead of the sign-in for a link that has already been used. */
export function usedLinkPage({ action, locale }: { action: string; locale: unknown }): string {
  const language = languageOf(locale);
  return identityPage({ language, ...texts[language], action, fields: '', note: '' });
}
