/** One layer of a shadow, in points. The numbers are strings, as in all tokens. */
export type ShadowRecord = {
  readonly x: string;
  readonly y: string;
  readonly blur: string;
  readonly spread: string;
  readonly color: string;
  readonly type: 'dropShadow';
};

export function dropShadow(
  [x, y, blur, spread]: readonly [number, number, number, number],
  color: string,
): ShadowRecord {
  return {
    x: String(x),
    y: String(y),
    blur: String(blur),
    spread: String(spread),
    color,
    type: 'dropShadow',
  };
}
