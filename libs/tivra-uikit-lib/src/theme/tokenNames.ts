import { upperFirst } from '../utils/upperFirst';
import type { Leaf } from './tokens';

type Word<Key> = Key extends string ? Capitalize<Lowercase<Key>> : never;

/** The names that `nameLeaves` builds from a group: background, reverse, base → BackgroundReverseBase. */
export type LeafName<Group, Prefix extends string> = string extends keyof Group
  ? string
  : {
      [Key in keyof Group]: Group[Key] extends Leaf<unknown>
        ? `${Prefix}${Word<Key>}`
        : LeafName<Group[Key], `${Prefix}${Word<Key>}`>;
    }[keyof Group];

/** As `LeafName`, over several categories whose own names begin in lower case. */
export type CategoryLeafName<Categories> = {
  [Key in keyof Categories]: Key extends string ? LeafName<Categories[Key], Lowercase<Key>> : never;
}[keyof Categories];

export type TokenTree<Value> = { readonly [key: string]: Leaf<Value> | TokenTree<Value> };

export function isLeaf<Value>(node: Leaf<Value> | TokenTree<Value>): node is Leaf<Value> {
  return typeof node.type === 'string';
}

export function nameLeaves<Value>(
  group: TokenTree<Value>,
  prefix: string,
): [name: string, leaf: Leaf<Value>][] {
  return Object.entries(group).flatMap(([key, node]): [string, Leaf<Value>][] => {
    const name = prefix + upperFirst(key.toLowerCase());
    return isLeaf(node) ? [[name, node]] : nameLeaves(node, name);
  });
}
