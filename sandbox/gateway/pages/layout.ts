import { escapeHtml } from '../../http.ts';
import { inLanguage, type Language, type Texts } from '../texts.ts';

const codes: Record<Language, string> = { FRENCH: 'fr', ENGLISH: 'en', DUTCH: 'nl' };

const note: Texts = [
  'Bac à sable : tout est inventé, rien n’est payé.',
  'Sandbox: everything is made up, nothing is paid.',
  'Zandbak: alles is verzonnen, niets wordt betaald.',
];

export const showEuros = (cents: number, language: Language): string =>
  new Intl.NumberFormat(codes[language], {
    style: 'currency',
    currency: 'EUR',
    minimumFractionDigits: cents % 100 === 0 ? 0 : 2,
  }).format(cents / 100);

type Page = { language: Language; title: string; picture?: string; content: string };

/** Third-party pages that the app opens: shops, the ticketing partner, the bank. */
export const layout = ({ language, title, picture, content }: Page): string => `<!doctype html>
<html lang="${codes[language]}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${escapeHtml(title)}</title>
    <style>
      * { box-sizing: border-box; }
      body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: #1a1b1d; background: #f7f7f8; }
      main { max-width: 440px; margin: 0 auto; padding: 24px 20px; }
      img { display: block; width: 100%; border-radius: 16px; }
      h1 { font-size: 26px; line-height: 1.2; margin: 24px 0 8px; }
      h2 { font-size: 18px; line-height: 1.3; margin: 24px 0 4px; }
      p { margin: 0 0 16px; color: #464a4e; }
      .amount { font-size: 40px; font-weight: 700; line-height: 1.2; color: #1a1b1d; }
      .card { padding: 24px; border-radius: 16px; background: #fff; border: 1px solid #e7e8ea; }
      button, .button { display: block; width: 100%; margin-top: 12px; padding: 14px; border: 0;
        border-radius: 12px; font: inherit; font-weight: 600; text-align: center; cursor: pointer;
        color: #fff; background: #543cdd; text-decoration: none; }
      .quiet { color: #543cdd; background: none; }
      button:focus-visible, a:focus-visible { outline: 3px solid #543cdd55; outline-offset: 2px; }
      footer { padding: 24px 0; color: #6a7075; font-size: 13px; text-align: center; }
    </style>
  </head>
  <body>
    <main>
      ${picture ? `<img src="${escapeHtml(picture)}" alt="" />` : ''}
      ${content}
      <footer>${inLanguage(note, language)}</footer>
    </main>
  </body>
</html>`;
