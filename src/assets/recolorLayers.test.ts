import type { AnimationDocument } from './AnimationProps';
import { recolorLayers } from './recolorLayers';

const white = { ty: 'st', c: { a: 0, k: [1, 1, 1, 1] } };
const layer = (nm: string) => ({ nm, ip: 0, op: 1, shapes: [{ ty: 'gr', it: [white] }] });
const ring: AnimationDocument = {
  v: '4.8.0',
  fr: 24,
  ip: 0,
  op: 1,
  w: 32,
  h: 32,
  assets: [],
  layers: [layer('ring'), layer('track')],
};

it('recolors only the shapes on the named layer', () => {
  const { layers } = recolorLayers(ring, [{ layer: 'ring', color: '#FF0033' }]);
  const red = { ty: 'st', c: { a: 0, k: [1, 0, 0.2, 1] } };
  expect(layers[0]?.['shapes']).toEqual([{ ty: 'gr', it: [red] }]);
  expect(layers[1]).toBe(ring.layers[1]);
});
