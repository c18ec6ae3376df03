/** SVG markup with its intrinsic size. */
export interface VectorPicture {
  readonly markup: string;
  width(): number;
  height(): number;
}

export function parsePicture(markup: string): VectorPicture {
  const side = (name: 'width' | 'height') =>
    Number(new RegExp(`<svg[^>]* ${name}="([\\d.]+)"`).exec(markup)?.[1] ?? 0);
  const [width, height] = [side('width'), side('height')];
  return { markup, width: () => width, height: () => height };
}
