import { preventLineBreaks } from './preventLineBreaks';

test.each([
  ['Des e-cartes cadeau', 'Des e-\u2060cartes cadeau'],
  ['E-tickets en e-cadeaukaarten', 'E-\u2060tickets en e-\u2060cadeaukaarten'],
  ['Vraiment ? 2 chèques de 20 €', 'Vraiment\u00a0? 2 chèques de 20\u00a0€'],
  ['Prenez rendez-vous', 'Prenez rendez-\u2060vous'],
  // After a part in bold.
  [' : elle est digitale', '\u00a0: elle est digitale'],
  ['Bientôt ❤ là', 'Bientôt\u00a0❤ là'],
  ['Nog over: € 18,90', 'Nog over: € 18,90'],
  ['la-bas, privé-école, 5 e-', 'la-bas, privé-école, 5 e-'],
])('%s', (text, result) => expect(preventLineBreaks(text)).toBe(result));
