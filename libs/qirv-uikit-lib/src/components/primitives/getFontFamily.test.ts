import { getFontFamily } from './getFontFamily';

test.each([
  ['Inter', undefined, 'Inter-Regular'],
  ['Roboto', 'bold', 'Inter-Bold'],
  ['SourceSerifPro', 'semi-bold', 'Inter-SemiBold'],
  ['RobotoCondensed', 'bold', 'RobotoCondensed-Bold'],
  ['Inter', '700', 'Inter-Regular'],
])('%s at %s is %s', (family, weight, fontFamily) => {
  expect(getFontFamily(family, weight)).toEqual({ fontFamily });
});
