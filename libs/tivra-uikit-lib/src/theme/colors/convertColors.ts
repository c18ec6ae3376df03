import { kebabCase } from '../../utils/kebabCase';
import { type CategoryLeafName, type LeafName, nameLeaves, type TokenTree } from '../tokenNames';
import type { Leaf, ShadowRecord } from '../tokens';
import { getPaletteColors } from './getPaletteColors';

type Categories<Value> = { readonly [category: string]: TokenTree<Value> };
type Color = string | undefined | null;

/** Only these components have their own colours; the others use the semantic ones. */
type Component = 'button' | 'input';
type Ringed = 'control' | 'input';

function colorTable<Value>(
  getLeaves: () => [name: string, leaf: Leaf<Value>][],
  toColor: (value: Value, name: string) => Color,
): Record<string, Color> {
  try {
    return Object.fromEntries(getLeaves().map(([key, leaf]) => [key, toColor(leaf.value, key)]));
  } catch (cause) {
    throw new Error(`could not convert colors: ${String(cause)}`, { cause });
  }
}

const nameCategories = <Value>(categories: Categories<Value>) =>
  Object.entries(categories).flatMap(([name, group]) => nameLeaves(group, kebabCase(name)));

const pick = <Value>(categories: Categories<Value>, ...names: string[]): Categories<Value> =>
  Object.fromEntries(Object.entries(categories).filter(([name]) => names.includes(name)));

export function convertColors<Group extends Categories<string>>(
  colors: Group,
): Record<CategoryLeafName<Group>, string>;
export function convertColors(colors: Categories<string>): Record<string, Color> {
  return colorTable(() => nameCategories(colors), getPaletteColors);
}

export function convertComponentsColors<Group extends Categories<string>>(
  colors: Group,
): Record<CategoryLeafName<Pick<Group, keyof Group & Component>>, string>;
export function convertComponentsColors(colors: Categories<string>): Record<string, Color> {
  return colorTable(() => nameCategories(pick(colors, 'button', 'input')), getPaletteColors);
}

function ringColor({ color }: ShadowRecord, name: string): Color {
  if (name.startsWith('boxShadowInput')) return getPaletteColors(color);
  // The alpha is in hex: 0x20 of 0xff.
  return `${getPaletteColors(color.replace('rgba(', '').replace(', 0.20)', ''))}20`;
}

/** The colours of the rings round pressed controls and focused fields. */
export function convertComponentsBoxShadowColors<Group extends Categories<ShadowRecord>>(
  shadows: Group,
): Record<LeafName<Pick<Group, keyof Group & Ringed>, 'boxShadow'>, string>;
export function convertComponentsBoxShadowColors(
  shadows: Categories<ShadowRecord>,
): Record<string, Color> {
  return colorTable(() => nameLeaves(pick(shadows, 'control', 'input'), 'boxShadow'), ringColor);
}
