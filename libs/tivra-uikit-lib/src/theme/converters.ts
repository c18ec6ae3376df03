import { isLeaf, type LeafName, nameLeaves, type TokenTree } from './tokenNames';
import { core, type Leaf } from './tokens';

export const REM = 16;

export function splitReference(reference: string): string[] {
  return reference.replace(/[{}]/g, '').split('.');
}

type CoreNode = { readonly [key: string]: unknown };
const isNode = (value: unknown): value is CoreNode => typeof value === 'object' && value !== null;

/** The value of a reference to a core token, such as `{core.rem.125}`. */
export function getFromToken(reference: string): string | Error {
  const [tier, group, key] = splitReference(reference);
  if (!tier || !group || !key) return new Error('Token not found');

  const tiers: CoreNode = { core };
  const leaf = [tier, group, key].reduce<unknown>(
    (node, step) => (isNode(node) ? node[step] : undefined),
    tiers,
  );
  if (!isNode(leaf) || typeof leaf.value !== 'string') {
    throw new TypeError(`No value in the tokens at ${tier}.${group}.${key}`);
  }
  return leaf.value;
}

function asText(value: unknown): string {
  if (typeof value !== 'string') throw new TypeError(`Expected a string, got ${String(value)}`);
  return value;
}

/** Like `getFromToken`, but throws if the reference is broken. */
export function resolve(reference: string): string {
  return asText(getFromToken(reference));
}

export function convertRemToPx(rem: string, base: number): number {
  try {
    const pixels = Number(rem.replace('rem', '')) * base;
    if (Number.isNaN(pixels)) throw new Error(`is not a rem value : ${rem}`);
    return pixels;
  } catch (cause) {
    throw new Error(`could not convert rem to px: ${String(cause)}`, { cause });
  }
}

export function convertPercentToNumber(percent: string): number {
  try {
    return Number(asText(percent).replace('%', '')) / 100;
  } catch (cause) {
    throw new Error(`could not convert percent to number: ${String(cause)}`, { cause });
  }
}

type ThemeName<Group> = {
  [Key in keyof Group]: Key extends string
    ? Group[Key] extends Leaf<unknown>
      ? Key
      : LeafName<Group[Key], Key>
    : never;
}[keyof Group];

/** Flattens a group of tokens: `medium` keeps its name, `button.medium` becomes `buttonMedium`. */
export function formatDesignTokenToThemeToken<Group extends TokenTree<string>, Result = string>(
  group: Group,
  converter?: (leaf: Leaf) => Result,
): Record<ThemeName<Group>, Result>;
export function formatDesignTokenToThemeToken(
  group: TokenTree<string>,
  converter: (leaf: Leaf) => unknown = (leaf) => leaf.value,
): Record<string, unknown> {
  try {
    const named = Object.entries(group).flatMap(([key, node]): [string, Leaf][] =>
      isLeaf(node) ? [[key, node]] : nameLeaves(node, key),
    );
    return Object.fromEntries(named.map(([name, leaf]) => [name, converter(leaf)]));
  } catch (cause) {
    throw new Error(
      `could not convert the tokens to the theme's spacing schema: ${String(cause)}`,
      {
        cause,
      },
    );
  }
}
