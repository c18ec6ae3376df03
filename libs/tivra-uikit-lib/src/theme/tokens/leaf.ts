/** A design token, with its value and the kind of value. */
export type Leaf<Value = string> = { readonly value: Value; readonly type: string };

/** Tokens of one kind, by key. */
export function leaves<const Values extends Record<string, unknown>>(
  type: string,
  values: Values,
): { readonly [Key in keyof Values]: Leaf<Values[Key]> };
export function leaves(
  type: string,
  values: Record<string, unknown>,
): Readonly<Record<string, Leaf<unknown>>> {
  return Object.fromEntries(Object.entries(values).map(([key, value]) => [key, { value, type }]));
}
