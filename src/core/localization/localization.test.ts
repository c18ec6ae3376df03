test.each([
  { device: ['fr-FR'], texts: 'fr', gateway: 'FRENCH', locale: 'fr_FR' },
  { device: ['nl-BE', 'fr-BE'], texts: 'nl', gateway: 'DUTCH', locale: 'nl_BE' },
  { device: ['de-DE'], texts: 'en', gateway: 'ENGLISH', locale: 'de_DE' },
  { device: ['fr'], texts: 'fr', gateway: 'FRENCH', locale: 'fr_FR' },
  { device: [], texts: 'en', gateway: 'ENGLISH', locale: 'fr_FR' },
])('a phone set to $device', ({ device, texts, gateway, locale }) => {
  jest.replaceProperty(globalThis, 'navigator', { ...navigator, languages: device });
  jest.isolateModules(() => {
    const { i18n, LanguageTools, LocalizeTools } = jest.requireActual<typeof import('.')>('.');
    expect(i18n.resolvedLanguage).toBe(texts);
    expect(LanguageTools.getUserLanguage(i18n.resolvedLanguage)).toBe(gateway);
    expect(LocalizeTools.getMainLocale()).toBe(locale);
  });
});

test.each([
  { available: 'ENGLISH DUTCH FRENCH', expected: 'DUTCH' },
  { available: 'ENGLISH FRENCH', expected: 'FRENCH' },
  { available: 'ENGLISH', expected: 'ENGLISH' },
  { available: '', expected: undefined },
])('picks $expected from "$available" for Dutch', ({ available, expected }) => {
  const { LanguageTools } = jest.requireActual<typeof import('.')>('.');
  const entries = available.split(' ').flatMap((language) => (language ? [{ language }] : []));
  expect(LanguageTools.getTranslation(entries, 'DUTCH')?.language).toBe(expected);
});
