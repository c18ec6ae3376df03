import { prepareMarkup } from './prepareMarkup';

test('paints and sizes the document and its clip, and leaves other sizes alone', () => {
  const svg =
    '<svg width="24" height="24" viewBox="0 0 24 24"><rect width="24" height="24"/>' +
    '<rect width="23.9" height="32" fill="currentColor"/></svg>';
  expect(prepareMarkup(svg, '#333333', 16)).toBe(
    '<svg width="16" height="16" viewBox="0 0 24 24"><rect width="16" height="16"/>' +
      '<rect width="23.9" height="32" fill="#333333"/></svg>',
  );
});

test('drops the artboard wherever it stands, and no other rectangle', () => {
  const kept = '<rect x="1"/><rect id="Frame"></rect>';
  const artboard = '<rect x="2"\n id="Frame" stroke="currentColor"/>';
  expect(prepareMarkup(`<svg>${kept}${artboard}<path/></svg>`, 'red', 24)).toBe(
    `<svg>${kept}<path/></svg>`,
  );
});
