const hexPaint = /((?:fill|stroke|color)\s*[=:]\s*["']?\s*)#([\da-f]{3,8})/gi;
const rgbPaint = /((?:fill|stroke|color)\s*[=:]\s*["']?\s*rgba?)\(([^),]+),([^),]+),([^),]+)/gi;

const luma = (red: number, green: number, blue: number) =>
  Math.round(0.3 * red + 0.59 * green + 0.11 * blue);

function greyHex(_: string, paint: string, digits: string): string {
  const doubled = digits.length < 6 ? digits.replace(/./g, '$&$&') : digits;
  const channel = (index: number) => parseInt(doubled.slice(index, index + 2), 16);
  const grey = luma(channel(0), channel(2), channel(4)).toString(16).padStart(2, '0');
  return `${paint}#${grey.repeat(3)}${doubled.slice(6)}`;
}

function greyRgb(_: string, paint: string, red: string, green: string, blue: string): string {
  const grey = luma(Number(red), Number(green), Number(blue));
  return `${paint}(${grey},${grey},${grey}`;
}

/** Converts an SVG document to greyscale, keeping its transparency. */
export function greyscale(markup: string): string {
  return markup.replace(hexPaint, greyHex).replace(rgbPaint, greyRgb);
}
