/** SVG markup that knows its own size. */
export interface CoverPicture {
  readonly markup: string;
  width(): number;
  height(): number;
}
