import { people } from '../gateway/people.ts';
import { escapeHtml } from '../http.ts';

type Language = 'fr' | 'en' | 'nl';

const texts = {
  fr: {
    title: 'Connexion',
    lead: 'Qui êtes-vous aujourd’hui ?',
    invitation: 'Bienvenue ! Activez votre compte.',
    password: 'Votre nouveau mot de passe est enregistré.',
    cancel: 'Annuler',
    note: 'Bac à sable : ces personnes et leur argent sont inventés.',
  },
  en: {
    title: 'Sign in',
    lead: 'Who are you today?',
    invitation: 'Welcome! Activate your account.',
    password: 'Your new password has been saved.',
    cancel: 'Cancel',
    note: 'Sandbox: these people and their money are made up.',
  },
  nl: {
    title: 'Inloggen',
    lead: 'Wie bent u vandaag?',
    invitation: 'Welkom! Activeer uw account.',
    password: 'Uw nieuwe wachtwoord is opgeslagen.',
    cancel: 'Annuleren',
    note: 'Zandbak: deze mensen en hun geld zijn verzonnen.',
  },
};

const languageOf = (locale: unknown): Language => {
  const code = String(locale ?? '').slice(0, 2);
  return code === 'fr' || code === 'nl' ? code : 'en';
};

const tints = ['#D5F0EA', '#DCE8FD', '#FADCF1', '#FDE3D3', '#FEEFD6', '#E4E0FB'];

export function signInPage({
  action,
  params,
}: {
  action: string;
  params: Record<string, unknown>;
}): string {
  const language = languageOf(params.locale);
  const text = texts[language];
  const lead = params.invitation
    ? text.invitation
    : params['reset-password']
      ? text.password
      : text.lead;
  const known = people.filter(({ login }) => login === params.login);
  const rows = [...known, ...people.filter((person) => !known.includes(person))].map(
    (person, index) => `
      <button name="person" value="${escapeHtml(person.id)}" data-login="${escapeHtml(person.login)}">
        <span class="face" style="background:${tints[index % tints.length]}" aria-hidden="true">${escapeHtml(
          (person.firstName.charAt(0) + person.lastName.charAt(0)).toUpperCase(),
        )}</span>
        <span><b>${escapeHtml(`${person.firstName} ${person.lastName}`)}</b>
        <small>${escapeHtml(person.about[language])}</small></span>
      </button>`,
  );
  return `<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${text.title} · Tivra</title>
    <style>
      * { box-sizing: border-box; }
      body { margin: 0; font: 16px/1.4 system-ui, sans-serif; color: #1a1b1d; background: #fff; }
      main { max-width: 440px; margin: 0 auto; padding: 32px 20px; }
      h1 { font-size: 28px; line-height: 1.2; margin: 0 0 4px; }
      p { margin: 0 0 24px; color: #555a5f; }
      button { font: inherit; cursor: pointer; }
      button[name='person'] { display: flex; gap: 12px; align-items: center; width: 100%;
        margin: 0 0 8px; padding: 12px; text-align: left; color: inherit; background: #fff;
        border: 1px solid #dfe2e5; border-radius: 16px; }
      button[name='person']:hover { border-color: #543cdd; }
      button:focus-visible { outline: 3px solid #543cdd55; }
      .face { flex: none; width: 44px; height: 44px; border-radius: 22px; display: grid;
        place-items: center; font-weight: 600; font-size: 14px; }
      b, small { display: block; }
      small { color: #555a5f; font-size: 14px; }
      .cancel { display: block; margin: 16px auto; padding: 12px 24px; border: 0; background: none;
        color: #543cdd; font-weight: 600; }
      footer { color: #6a7075; font-size: 13px; text-align: center; }
    </style>
  </head>
  <body>
    <main>
      <h1>${text.title}</h1>
      <p>${lead}</p>
      <form method="post" action="${escapeHtml(action)}">
        ${rows.join('')}
        <button class="cancel" name="cancel" value="true">${text.cancel}</button>
      </form>
      <footer>${text.note}</footer>
    </main>
  </body>
</html>`;
}
