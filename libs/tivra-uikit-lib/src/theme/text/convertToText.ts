import { getFontWeight } from '../../utils/fonts';
import { convertPercentToPx } from './convertPercentToPx';
import { kebabCase } from '../../utils/kebabCase';
import { REM, resolve, splitReference } from '../converters';
import { fontFamily, fontSize, lineHeight } from '../scales';
import { type CategoryLeafName, nameLeaves, type TokenTree } from '../tokenNames';
import type { Leaf, Typography } from '../tokens';

export type ThemeTextStyle = {
  fontFamily: string;
  lineHeight: number;
  fontSize: number;
  letterSpacing: number;
  textDecorationLine: 'none' | 'underline';
  textTransform: 'none' | 'uppercase';
  color: 'neutralForegroundBase';
};

type Scale<Value> = { readonly [key: string]: Value | undefined };
type StyleValue = string | number;

function fromScale<Value>(scale: Scale<Value>, key: string): Value {
  const value = scale[key];
  if (value === undefined) throw new Error('Token not found');
  return value;
}

function tokenKey(reference: string): string {
  const [tier, group, key] = splitReference(reference);
  if (!tier || !group || !key) throw new Error('Token not found');
  return key;
}

function styleEntry(name: string, reference: string, family?: string): [string, StyleValue] {
  const key = tokenKey(reference);
  switch (name) {
    case 'fontFamily':
      return ['fontFamily', fromScale(fontFamily, key)];
    case 'fontSize':
      return ['fontSize', fromScale(fontSize, key)];
    case 'lineHeight':
      return ['lineHeight', fromScale(lineHeight, key)];
    case 'textDecoration':
      return ['textDecorationLine', resolve(reference)];
    case 'textCase':
      return ['textTransform', resolve(reference)];
    case 'letterSpacing':
      return ['letterSpacing', convertPercentToPx(resolve(reference), REM)];
    case 'fontWeight':
      if (family) return ['fontFamily', getFontWeight(family, resolve(reference)).fontFamily];
  }
  return [name, resolve(reference)];
}

/** The weight is part of the font file's name, so it must come after the family. */
export function getTextStyleFromTokens(typography: Typography): ThemeTextStyle;
export function getTextStyleFromTokens(
  typography: Readonly<Record<string, string>>,
): Record<string, StyleValue>;
export function getTextStyleFromTokens(
  typography: Readonly<Record<string, string>>,
): Record<string, StyleValue> {
  try {
    const style: Record<string, StyleValue> = {};
    let family: string | undefined;
    for (const [name, reference] of Object.entries(typography)) {
      const [key, value] = styleEntry(name, reference, family);
      style[key] = value;
      if (name === 'fontFamily') family = String(value);
    }
    if (Object.keys(style).length === 0) throw new Error('Token not found');
    return { ...style, color: 'neutralForegroundBase' };
  } catch (cause) {
    throw new Error(`could not turn the typography token into a text variant: ${String(cause)}`, {
      cause,
    });
  }
}

type TextGroups = { readonly [group: string]: TokenTree<Typography> };

/** The text variants of a typography set. The default is `bodyNormalMd`. */
export function convertToText<Group extends TextGroups>(
  typography: Group,
): Record<CategoryLeafName<Group> | 'defaults', ThemeTextStyle>;
export function convertToText(typography: TextGroups): Record<string, ThemeTextStyle> {
  try {
    const variants = Object.entries(typography)
      .flatMap(([group, sizes]) => nameLeaves(sizes, kebabCase(group)))
      .flatMap(([name, { value }]: [string, Leaf<Typography>]) =>
        (name === 'bodyNormalMd' ? ['defaults', name] : [name]).map(
          (key): [string, ThemeTextStyle] => [key, getTextStyleFromTokens(value)],
        ),
      );
    return Object.fromEntries(variants);
  } catch (cause) {
    throw new Error(`could not turn the typography set into the text table: ${String(cause)}`, {
      cause,
    });
  }
}
