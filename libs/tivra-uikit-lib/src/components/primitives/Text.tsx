import {
  createRestyleComponent,
  createRestyleFunction,
  textRestyleFunctions,
  type RestyleFunctionContainer,
  type TextProps as StyleProps,
} from '@shopify/restyle';
import type { TextProps as NativeTextProps } from 'react-native';

import type { Theme } from '../../theme';
import { getFontWeight } from '../../utils/fonts';
import { BaseText } from './BaseText';

type Styles = StyleProps<Theme> & {
  /** Uses Inter at this weight, whatever the variant's font. */
  weight?: 'regular' | 'medium' | 'semi-bold' | 'bold';
};

export type TextProps = Styles & Omit<NativeTextProps, keyof Styles>;

const weight = createRestyleFunction({
  property: 'weight',
  styleProperty: 'fontFamily',
  transform: ({ value }) => value && getFontWeight('Inter', String(value)).fontFamily,
});

export const Text = createRestyleComponent<TextProps, Theme>(
  [...textRestyleFunctions, weight] as RestyleFunctionContainer<TextProps, Theme>[],
  BaseText,
);
