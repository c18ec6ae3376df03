import type { AnimationDocument, ColorFilter } from './AnimationProps';

/** Copies the document with all fills and strokes of the named layers in the given colour. */
export function recolorLayers(
  document: AnimationDocument,
  filters: readonly ColorFilter[],
): AnimationDocument {
  if (filters.length === 0) return document;
  const layers = document.layers.map((layer) => {
    const filter = filters.find((candidate) => candidate.layer === layer.nm);
    if (!filter) return layer;
    return { ...layer, shapes: paint(layer['shapes'], toUnits(filter.color)) };
  });
  return { ...document, layers };
}

function paint(part: unknown, color: readonly number[]): unknown {
  if (Array.isArray(part)) return part.map((child) => paint(child, color));
  if (typeof part !== 'object' || part === null) return part;
  const entries = Object.entries(part);
  const kind = 'ty' in part ? part.ty : undefined;
  if (kind === 'fl' || kind === 'st') return { ...part, c: { a: 0, k: color } };
  return Object.fromEntries(
    entries.map(([key, value]) => [key, key === 'it' ? paint(value, color) : value]),
  );
}

function toUnits(color: string): readonly number[] {
  const digits = /^#([\da-f]{6})/i.exec(color)?.[1];
  if (!digits) throw new Error(`Expected a colour like #E84545, got ${color}`);
  return [0, 2, 4].map((at) => parseInt(digits.slice(at, at + 2), 16) / 255).concat(1);
}
