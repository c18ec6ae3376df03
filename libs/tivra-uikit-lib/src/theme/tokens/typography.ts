import { leaves, type Leaf } from './leaf';

/** References to core tokens. The order matters: the weight needs the family before it. */
export type Typography = {
  readonly fontFamily: string;
  readonly fontWeight: string;
  readonly lineHeight: string;
  readonly fontSize: string;
  readonly letterSpacing: string;
  readonly textDecoration: string;
  readonly textCase: string;
};

type Family = 'main' | 'secondary' | 'tertiary';
type Weight = 'regular' | 'medium' | 'semibold' | 'bold' | 'extrabold' | 'italic';
type Size = readonly [fontSize: number, lineHeight: number];
type Sizes = readonly [lg: Size, md: Size, sm: Size];
type Extras = { decoration?: 'underline'; upperCaseLg?: boolean };

function sizes(
  weight: Weight,
  family: Family,
  [lg, md, sm]: Sizes,
  { decoration, upperCaseLg }: Extras = {},
): { readonly [Key in 'lg' | 'md' | 'sm']: Leaf<Typography> } {
  const style = ([fontSize, lineHeight]: Size, textCase = 'none'): Typography => ({
    fontFamily: `{core.font-family.${family}}`,
    fontWeight: `{core.font-weight.${weight}}`,
    lineHeight: `{core.line-height.${lineHeight}}`,
    fontSize: `{core.font-size.${fontSize}}`,
    letterSpacing: '{core.kerning.none}',
    textDecoration: `{core.text-decoration.${decoration ?? 'none'}}`,
    textCase: `{core.text-transform.${textCase}}`,
  });
  return leaves('typography', {
    lg: style(lg, upperCaseLg ? 'uppercase' : 'none'),
    md: style(md),
    sm: style(sm),
  });
}

const bodySizes: Sizes = [
  [1125, 1500],
  [1000, 1375],
  [875, 1250],
];
const tightSizes: Sizes = [
  [1125, 1375],
  [1000, 1250],
  [875, 1000],
];

const body = {
  normal: sizes('regular', 'secondary', bodySizes),
  thick: sizes('medium', 'secondary', bodySizes),
  plump: sizes('semibold', 'main', tightSizes),
};
const quote = sizes('italic', 'secondary', tightSizes);
const caption = sizes('medium', 'secondary', [
  [875, 1000],
  [750, 875],
  [625, 750],
]);
const link = sizes(
  'semibold',
  'secondary',
  [
    [1000, 1375],
    [875, 1250],
    [750, 875],
  ],
  { decoration: 'underline' },
);

export const typography = {
  desktop: {
    display: sizes('extrabold', 'main', [
      [3000, 3625],
      [2500, 3000],
      [2000, 2375],
    ]),
    heading: sizes('bold', 'main', [
      [2000, 2375],
      [1750, 2125],
      [1500, 1750],
    ]),
    title: sizes('semibold', 'main', [
      [1500, 1750],
      [1250, 1500],
      [1125, 1375],
    ]),
    label: sizes('medium', 'tertiary', tightSizes, { upperCaseLg: true }),
    body,
    link,
    quote,
    caption,
  },
  mobile: {
    display: sizes('extrabold', 'main', [
      [2500, 3000],
      [2125, 2500],
      [1625, 2000],
    ]),
    heading: sizes('bold', 'main', [
      [1625, 2000],
      [1500, 1750],
      [1375, 1625],
    ]),
    title: sizes('semibold', 'main', [
      [1375, 1625],
      [1250, 1500],
      [1125, 1375],
    ]),
    label: sizes('medium', 'tertiary', tightSizes),
    body,
    quote,
    caption,
    link,
  },
};
