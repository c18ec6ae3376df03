import { greyscale } from './greyscale';

it.each([
  ['fill="#E84545"', 'fill="#767676"'],
  ['fill="#fff"', 'fill="#ffffff"'],
  ['fill="#E8454580"', 'fill="#76767680"'],
  ['stop-color="rgba(255, 0, 0, 0.5)"', 'stop-color="rgba(77,77,77, 0.5)"'],
  ['fill:rgb(0,255,0)', 'fill:rgb(150,150,150)'],
  ['fill="url(#fade)"', 'fill="url(#fade)"'],
  ['href="#fade"', 'href="#fade"'],
  ['fill="none"', 'fill="none"'],
])('turns %s into %s', (markup, grey) => expect(greyscale(markup)).toBe(grey));
