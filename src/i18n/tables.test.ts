import { resources } from '.';

type Table = { readonly [key: string]: string | Table };

function textsOf(table: Table, path = ''): [key: string, text: string][] {
  return Object.entries(table).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : textsOf(value, `${path}${name}.`),
  );
}

const french = new Map(textsOf(resources.fr.translation));

const listMatches = (text: string, pattern: RegExp) => (text.match(pattern) ?? []).sort().join('');
const getEdgeSpaces = (text: string) => [text.startsWith(' '), text.endsWith(' ')];

/** Texts whose tags a language leaves out on purpose. */
const plainTexts = {
  en: [
    'authenticationScreen.welcomeMessage4',
    'communicationsScreen.newsletters',
    'summaryTransactionScreen.cardItem.serviceFees.maxiModal.description',
  ],
  nl: [
    'communicationsScreen.newsletters',
    'summaryTransactionScreen.cardItem.serviceFees.maxiModal.description',
  ],
};

describe.each(['en', 'nl'] as const)('the %s table', (language) => {
  const texts = textsOf(resources[language].translation);

  test('has the keys of the French one', () => {
    expect(texts.map(([key]) => key).sort()).toEqual([...french.keys()].sort());
  });

  test('has its placeholders, tags and edge spaces', () => {
    const differing = texts.filter(([key, text]) => {
      const source = french.get(key) ?? '';
      const tagsDiffer = listMatches(text, /<\/?\w+>/g) !== listMatches(source, /<\/?\w+>/g);
      return (
        listMatches(text, /{{\w+}}/g) !== listMatches(source, /{{\w+}}/g) ||
        tagsDiffer !== plainTexts[language].includes(key) ||
        getEdgeSpaces(text).join() !== getEdgeSpaces(source).join()
      );
    });

    expect(differing).toEqual([]);
  });
});

test('all tags are balanced', () => {
  const isWellFormed = (text: string) => {
    const open: string[] = [];
    for (const [, slash, name = ''] of text.matchAll(/<(\/?)(\w+)>/g)) {
      if (!slash) open.push(name);
      else if (open.pop() !== name) return false;
    }
    return open.length === 0;
  };
  const all = Object.values(resources).flatMap(({ translation }) => textsOf(translation));

  expect(all.filter(([, text]) => !isWellFormed(text))).toEqual([]);
});
