import {
  boxRestyleFunctions,
  createVariant,
  opacity,
  textRestyleFunctions,
} from '@shopify/restyle';

import composeStyles from './composeStyles';
import { Theme } from './Theme';

type Compose = typeof composeStyles;
type Rules = Parameters<Compose>[0];

const { default: composeOriginally }: { default: Compose } = jest.requireActual(
  '@shopify/restyle/dist/composeRestyleFunctions',
);

const context = { theme: Theme, dimensions: { width: 390, height: 844 } };
const faint = { ...opacity, func: () => ({ opacity: 0.1 }) };

it.each<[string, readonly unknown[], Record<string, unknown>]>([
  ['no props', boxRestyleFunctions, {}],
  ['theme values', boxRestyleFunctions, { padding: '200', bg: 'brand', flex: 1 }],
  ['responsive values', boxRestyleFunctions, { gap: { phone: '50', tablet: '200' } }],
  ['two names of one prop', boxRestyleFunctions, { bg: 'brand', backgroundColor: 'grey800' }],
  ['the first of two rules', [faint, boxRestyleFunctions], { opacity: 0.5 }],
  [
    'a variant with overrides',
    [...textRestyleFunctions, createVariant({ themeKey: 'textVariants' })],
    { variant: 'titleMd', color: 'brand' },
  ],
])('styles %s exactly as Restyle does', (_, rules, props) => {
  const [ours, original] = [composeStyles, composeOriginally].map((compose) =>
    compose(rules as Rules),
  );
  expect(ours?.buildStyle(props, context)).toEqual(original?.buildStyle(props, context));
  expect(ours?.propertiesMap).toEqual(original?.propertiesMap);
});
