import { layout } from '../gateway/pages/layout.ts';
import { inLanguage, languageOf, type Texts } from '../gateway/texts.ts';
import { sendHtml, type Handler } from '../http.ts';

const lead: Texts = [
  'Ici, le téléphone proposerait la dernière version de l’app.',
  'Here the phone would offer the latest version of the app.',
  'Hier zou de telefoon de nieuwste versie van de app aanbieden.',
];

/** Stands in for the app's page in the app stores. */
export const showStore: Handler = (request, response) => {
  const language = languageOf(request.headers['accept-language']);
  const content = `<h1>Tivra</h1><p>${inLanguage(lead, language)}</p>`;
  sendHtml(response, layout({ language, title: 'Tivra', content }));
};
