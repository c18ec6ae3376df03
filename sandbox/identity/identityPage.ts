import { escapeHtml } from '../http.ts';

export type Language = 'fr' | 'en' | 'nl';

export const languageOf = (locale: unknown): Language => {
  const code = String(locale ?? '').slice(0, 2);
  return code === 'fr' || code === 'nl' ? code : 'en';
};

type IdentityPage = {
  language: Language;
  title: string;
  lead: string;
  action: string;
  /** HTML. */
  fields: string;
  cancel: string;
  note: string;
};

/** Layout of the provider's pages: one form with a cancel button. */
export function identityPage(page: IdentityPage): string {
  const { action, cancel, fields, language, lead, note, title } = page;
  return `<!doctype html>
<html lang="${language}">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>${title} · Tivra</title>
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
      label { display: block; margin: 0 0 16px; }
      input { font: inherit; width: 100%; margin-top: 4px; padding: 12px; border-radius: 12px;
        border: 1px solid #82888d; }
      .save { width: 100%; padding: 14px; border: 0; border-radius: 12px; color: #fff;
        background: #543cdd; font-weight: 600; }
      .cancel { display: block; margin: 16px auto; padding: 12px 24px; border: 0; background: none;
        color: #543cdd; font-weight: 600; }
      footer { color: #6a7075; font-size: 13px; text-align: center; }
    </style>
  </head>
  <body>
    <main>
      <h1>${title}</h1>
      <p>${lead}</p>
      <form method="post" action="${escapeHtml(action)}">
        ${fields}
        <button class="cancel" name="cancel" value="true" formnovalidate>${cancel}</button>
      </form>
      <footer>${note}</footer>
    </main>
  </body>
</html>`;
}
