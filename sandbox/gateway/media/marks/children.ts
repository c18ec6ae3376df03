/*
 * Turns a table of named marks into small pictures, each entry pairing two colours and a font name
 * with a function that returns markup as one string. Nothing is drawn until art is called, and no
 * call leaves state behind. The pieces are joined with plus signs, and in SVG later pieces paint
 * over earlier ones, so the order of terms is the stacking order. Coordinates treat the picture as
 * 200 wide and 100 high.
 */
import { box, dot, fill, line, mirror, oval, put, star, times } from '../pen.ts';
import type { Mark } from './mark.ts';

/**
 * Drawn around its own origin, which is why mirror gets axis 0. The ears come before the head:
 * they reach from about 22 to 44 units out, and the head's radius of 33 hides their inner half.
 */
const bear = (fur: string, muzzle: string, dark: string) =>
  mirror(dot(fur, -24, -22, 11) + dot(muzzle, -24, -22, 5.5), 0) +
  dot(fur, 0, 0, 33) +
  oval(muzzle, 0, 11, 14, 11) +
  oval(dark, 0, 6, 5, 3.6) +
  mirror(dot(dark, -12, -6, 3), 0) +
  line(dark, 1.8, 'M0 8V13M-5 15Q0 19 5 15');

/**
 * Here y is the middle of one fastening, so 27 puts the cords at 20 and 34. The wooden piece comes
 * last to lie over the left loop's point at x = 92.
 */
const toggle = (y: number) =>
  line('#F6E7CE', 3.4, `M58 ${y - 7}H82L92 ${y}L82 ${y + 7}H58M146 ${y - 7}H116M146 ${y + 7}H116`) +
  put(
    fill('#A8622E', 'M-22 0C-18-10 18-10 22 0C18 10-18 10-22 0Z') + line('#F6E7CE', 3.4, 'M3-8V8'),
    102,
    y,
  );

/**
 * Takes the point on the line to grip, not a corner: the box is centred on x and runs from 6 above
 * y to 8 below it.
 */
const peg = (x: number, y: number) => box('#E8A04C', x - 2.2, y - 6, 4.4, 14, 1.4);

export const children: Record<string, Mark> = {
  'Ours Ourson': {
    ground: '#F7C566',
    ink: '#5A2E14',
    font: 'BagelFatOne',
    // The cub overlaps the big bear and must follow it. At 0.62 its head has a radius of about
    // 20.5, so it ends near y = 98.5, just inside the picture.
    art: () =>
      put(bear('#8A4B22', '#F0C9A0', '#34180A'), 90, 46, 1.18) +
      put(bear('#D98B4A', '#FCE6CB', '#34180A'), 128, 78, 0.62, 8),
  },
  'Toupie Tournicote': {
    ground: '#F0513A',
    ink: '#FFE9C2',
    font: 'Shrikhand',
    // The shadow and the motion strokes stay outside put so that they don't lean with the top. The
    // cream band must follow the yellow one, leaving 1 unit of yellow above it and 11 below at the
    // centre.
    art: () =>
      oval('#D23E2A', 102, 90, 34, 5) +
      put(
        fill('#FFE9C2', 'M-3-46H3V-26H-3Z') +
          dot('#22406B', 0, -46, 5) +
          fill(
            '#22406B',
            'M-36-14C-36-24-18-28 0-28S36-24 36-14C36 4 14 22 0 40C-14 22-36 4-36-14Z',
          ) +
          fill(
            '#F7B733',
            'M-36-16C-30-8-16-5 0-5S30-8 36-16C37-6 31 2 25 9C18 13 10 14 0 14S-18 13-25 9C-31 2-37-6-36-16Z',
          ) +
          fill(
            '#FFE9C2',
            'M-36-15C-30-7-16-4 0-4S30-7 36-15C36-11 35-8 33-5C24 1 12 3 0 3S-24 1-33-5C-35-8-36-11-36-15Z',
          ),
        100,
        50,
        1,
        12,
      ) +
      line('#FFE9C2', 2.6, 'M50 66Q56 76 68 80M150 40Q146 28 136 22'),
  },
  'Brique à Braque': {
    ground: '#FFF0D2',
    ink: '#1F4E8C',
    font: 'BagelFatOne',
    // Each arc's radius is half the gap it spans: 134 to 112 is 22 for radius 11, and 64 to 94 is
    // 30 for radius 15. Change both together or the half circles distort.
    art: () =>
      box('#E5432D', 56, 66, 40, 26, 2) +
      fill('#1F4E8C', 'M100 92V66H146V92H134A11 11 0 0 0 112 92Z') +
      box('#F4B52E', 66, 44, 26, 22, 2) +
      fill('#2F9E77', 'M96 66L117 40L138 66Z') +
      fill('#1F4E8C', 'M64 44A15 15 0 0 1 94 44Z') +
      dot('#E5432D', 117, 30, 9.5),
  },
  'Pâte à Patate': {
    ground: '#FBD3DE',
    ink: '#7B2D8B',
    font: 'BagelFatOne',
    // A star's place in the list sets its turn (0, 23, 46 and so on), so inserting a row turns the
    // later ones. The const assertion keeps each row a tuple, giving x, y and colour their own
    // types.
    art: () =>
      (
        [
          [22, 24, '#F2A22C'],
          [44, 76, '#3E9FD6'],
          [160, 22, '#3E9FD6'],
          [180, 70, '#F2A22C'],
          [20, 84, '#7B2D8B'],
          [154, 84, '#7B2D8B'],
          [50, 34, '#7B2D8B'],
          [188, 34, '#E8446A'],
        ] as const
      )
        .map(([x, y, colour], index) => put(star(colour, 5, 8.5, 4.4), x, y, 1, index * 23))
        .join('') +
      fill(
        '#B77A3D',
        'M72 22C92 6 128 14 136 36C144 58 134 86 108 90C80 94 58 80 60 56C61 40 62 30 72 22Z',
      ) +
      fill(
        '#F8E3A6',
        'M76 27C94 13 124 20 131 39C138 58 129 82 107 85C84 88 65 76 66 56C67 42 68 33 76 27Z',
      ) +
      put(star('#E8446A', 5, 21, 10.5), 99, 52, 1, -10),
  },
  'Petit Caban': {
    ground: '#1F3E6E',
    ink: '#F6E7CE',
    font: 'Fraunces-Black',
    art: () =>
      fill('#274B82', 'M110 0H200V100H110Z') +
      line('#16305A', 1.6, 'M110 0V100') +
      toggle(27) +
      toggle(73),
  },
  'Chaussette Solo': {
    ground: '#BEE4F1',
    ink: '#C22D52',
    font: 'Shrikhand',
    // The pegs' heights are worked out by hand from the curve, which sags to 19 at x = 100 and is
    // back to about 17 at x = 152. Moving a peg sideways needs a new y.
    art: () =>
      line('#37536B', 1.6, 'M0 12Q100 26 200 12') +
      put(
        fill('#E8446A', 'M-13 0H13V34C13 40 17 43 24 47C34 53 32 70 18 70C6 70-13 56-13 40Z') +
          fill(
            '#FFF6E6',
            'M-13 12H13V19H-13ZM-13 26H13V33H-13ZM-12 44L12 38C14 42 17 44 20 45L0 62C-6 57-11 51-12 44Z',
          ) +
          fill(
            '#F7B733',
            'M-14-2H14V7H-14ZM24 47C34 53 32 70 18 70C14 70 10 69 6 67C8 57 14 49 24 47Z',
          ),
        96,
        20,
      ) +
      peg(88, 20) +
      peg(104, 20) +
      peg(140, 18) +
      peg(152, 17),
  },
  'Bonnet d’Âne Bleu': {
    ground: '#FFE08C',
    ink: '#2456B8',
    font: 'BagelFatOne',
    art: () =>
      mirror(
        put(
          fill('#2456B8', 'M-10 30C-16 8-10-22 0-30C10-22 16 8 10 30Z') +
            fill('#F7A6B8', 'M-5 26C-8 8-5-12 0-19C5-12 8 8 5 26Z'),
          80,
          32,
          1,
          -14,
        ),
      ) +
      fill('#2456B8', 'M62 76C60 44 76 34 100 34S140 44 138 76Z') +
      times(9, (index) => line('#3E73DA', 2.2, `M${68 + index * 8} 70L${80 + index * 5} 42`)) +
      box('#F6F1E4', 57, 70, 86, 18, 9) +
      times(8, (index) => line('#D9CFB6', 2, `M${67 + index * 9.5} 75V83`)),
  },
  'Berceau Bohème': {
    ground: '#E7B8A2',
    ink: '#5A2335',
    font: 'DMSerifDisplay-Italic',
    // Eight pennants, 8.5 wide and 11 apart, run from 57.5 to 143 under the rail. The remainder is
    // 0 to 2, so the fallback colour only satisfies the type checker.
    art: () =>
      line('#5A2335', 5, 'M54 82Q100 102 146 82') +
      line('#5A2335', 4.5, 'M72 64L68 86M128 64L132 86') +
      fill('#FFF4E4', 'M56 34H144C144 58 132 72 116 72H84C68 72 56 58 56 34Z') +
      box('#5A2335', 52, 30, 96, 7, 3.5) +
      times(8, (index) =>
        fill(
          ['#C8553D', '#2F7F79', '#E9A23B'][index % 3] ?? '',
          `M${57.5 + index * 11} 37h8.5l-4.25 11z`,
        ),
      ) +
      line('#5A2335', 2, 'M100 30V6') +
      fill('#E9A23B', 'M100 4C108 6 110 16 102 20C106 14 104 8 100 4Z'),
  },
  'Poussette Express': {
    ground: '#1E9C94',
    ink: '#FFF3DC',
    font: 'Anton',
    // The wheel centres repeat the ends of the legs, 84 and 122 at y = 83, and are painted later
    // to hide them. Change both places together.
    art: () =>
      fill('#FFF3DC', 'M66 44H140C140 62 128 72 112 72H94C78 72 66 62 66 44Z') +
      fill('#F9B233', 'M104 42V8C124 8 140 22 140 42Z') +
      line('#FFF3DC', 5, 'M66 46L56 30H48') +
      line('#14343B', 4, 'M94 71L84 83M112 71L122 83') +
      [84, 122].map((x) => dot('#14343B', x, 83, 10) + dot('#FFF3DC', x, 83, 3.6)).join('') +
      line('#FFF3DC', 3.4, 'M10 54H40M22 66H50M4 78H34'),
  },
  'Dodo Dodu': {
    ground: '#22305E',
    ink: '#FFD98E',
    font: 'Shrikhand',
    // The orange beak tip repeats the opening curve of the yellow shape, so an edit to one must be
    // copied to the other. The closed eye uses the ground colour and must follow it.
    art: () =>
      fill(
        '#7E9BE0',
        'M74 34C74 18 96 14 104 26C108 34 106 42 114 46C134 50 146 62 142 76C138 90 118 92 100 92C78 92 62 84 64 68C65 56 74 50 74 34Z',
      ) +
      fill('#FFD98E', 'M76 26C64 22 50 28 50 40C50 46 56 50 58 46C60 40 68 40 76 40Z') +
      fill('#F2A541', 'M50 40C50 46 56 50 58 46C59 43 60 42 62 41Z') +
      line('#22305E', 2.6, 'M82 30Q86 34 91 30') +
      fill('#5F7DCB', 'M96 62C110 54 128 62 128 72C118 82 100 80 96 62Z') +
      fill('#C4D3F7', 'M138 62C148 52 156 58 152 66C158 66 156 76 146 76Z') +
      put(star('#FFD98E', 4, 5, 1.6), 130, 24) +
      put(star('#FFD98E', 4, 3.6, 1.1), 152, 36) +
      put(star('#FFD98E', 4, 4, 1.3), 36, 18) +
      put(star('#FFD98E', 4, 4, 1.3), 178, 20) +
      put(star('#FFD98E', 4, 3, 1), 24, 66),
  },
};
