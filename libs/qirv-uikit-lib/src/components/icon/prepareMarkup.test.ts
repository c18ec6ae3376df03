import { prepareMarkup } from './prepareMarkup';

test('sets the colour, and resizes only the document and its clip', () => {
  const svg =
    '<svg width="24" height="24" viewBox="0 0 24 24"><rect width="24" height="24"/>' +
    '<rect width="23.9" height="32" fill="currentColor"/></svg>';
  expect(prepareMarkup(svg, '#333333', 16)).toBe(
    '<svg width="16" height="16" viewBox="0 0 24 24"><rect width="16" height="16"/>' +
      '<rect width="23.9" height="32" fill="#333333"/></svg>',
  );
});

test('removes only the artboard rectangle, wherever it is', () => {
  const kept = '<rect x="1"/><rect id="Frame"></rect>';
  const artboard = '<rect x="2"\n id="Frame" stroke="currentColor"/>';
  expect(prepareMarkup(`<svg>${kept}${artboard}<path/></svg>`, 'red', 24)).toBe(
    `<svg>${kept}<path/></svg>`,
  );
});
