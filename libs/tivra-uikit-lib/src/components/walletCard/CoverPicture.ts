/** SVG markup with its intrinsic size. */
export interface CoverPicture {
  readonly markup: string;
  width(): number;
  height(): number;
}
