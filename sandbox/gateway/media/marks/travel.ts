import { box, dot, fill, line, mirror, put, star, times, words } from '../pen.ts';
import type { Mark } from './mark.ts';

export const travel: Record<string, Mark> = {
  'Cabane & Canopée': {
    ground: '#F6DFA9',
    ink: '#1F4A36',
    font: 'Fraunces-Black',
    art: () =>
      [
        [18, 60, 30],
        [182, 58, 32],
        [40, 92, 30],
        [164, 94, 30],
      ]
        .map(([x = 0, y = 0, r = 0]) => dot('#9CC58A', x, y, r))
        .join('') +
      fill('#6B4324', 'M94 66H106L112 104H88Z') +
      [
        [64, 54, 22],
        [136, 54, 22],
        [80, 34, 24],
        [120, 34, 24],
        [100, 62, 26],
      ]
        .map(([x = 0, y = 0, r = 0]) => dot('#2F7A50', x, y, r))
        .join('') +
      fill('#8C4A22', 'M100 12L127 64H73Z') +
      fill('#E8743B', 'M100 23L120 62H80Z') +
      box('#FFE28A', 92, 44, 16, 18, 1) +
      line('#8C4A22', 1.6, 'M100 44V62M92 53H108') +
      box('#5A3418', 66, 62, 68, 5, 1.5) +
      line('#5A3418', 2, 'M118 67V96M126 67V96M118 75H126M118 83H126M118 91H126'),
  },
  'Vacances Virgule': {
    ground: '#FFCF4D',
    ink: '#0E6C8C',
    font: 'Fraunces-Black',
    art: () =>
      words(',', { font: 'Fraunces-Black', size: 250, colour: '#F2542D', x: 100, y: 58 }) +
      fill(
        '#0E8CA8',
        'M0 78Q10 70 20 78T40 78T60 78T80 78T100 78T120 78T140 78T160 78T180 78T200 78V104H0Z',
      ),
  },
  'Gîte Guimauve': {
    ground: '#CBE7F3',
    ink: '#B5477F',
    font: 'BagelFatOne',
    art: () =>
      ['#F7A8C8', '#FFF8F2', '#B7E0C8', '#FFF8F2', '#F7A8C8', '#FFF8F2', '#B7E0C8']
        .map((colour, index) => box(colour, 64 + index * 10.3, 44, 10.6, 50, 5.3))
        .join('') +
      fill('#E0629A', 'M100 6L150 46Q144 56 137 48T124 48T112 48T100 48T88 48T76 48T63 48T50 46Z') +
      fill('#B5477F', 'M90 94V74A10 10 0 0 1 110 74V94Z') +
      dot('#FFF8F2', 100, 32, 5.5) +
      box('#8FC9A4', 0, 92, 200, 10),
  },
  'Rail Marmotte': {
    ground: '#2A2458',
    ink: '#FFD98E',
    font: 'Unbounded-ExtraBold',
    art: () =>
      line('#6F63B8', 3, 'M86 84L60 104M114 84L140 104') +
      fill(
        '#F26B4E',
        'M66 32C66 12 80 6 100 6S134 12 134 32V78C134 84 130 88 124 88H76C70 88 66 84 66 78Z',
      ) +
      fill('#FFE9C7', 'M74 32C74 20 84 16 100 16S126 20 126 32V46H74Z') +
      line('#2A2458', 3.4, 'M82 33Q88 39 94 33M106 33Q112 39 118 33') +
      box('#C94A33', 66, 60, 68, 7) +
      mirror(dot('#FFD98E', 80, 76, 4.4)) +
      line('#FFD98E', 2.6, 'M144 30H152L144 38H152M158 12H170L158 24H170') +
      put(star('#FFD98E', 4, 4, 1.2), 30, 24) +
      put(star('#FFD98E', 4, 3, 1), 48, 60) +
      put(star('#FFD98E', 4, 3, 1), 180, 66),
  },
  'Car Canari': {
    ground: '#5FBFE6',
    ink: '#12344D',
    font: 'Syne-ExtraBold',
    art: () =>
      box('#3E4A59', 0, 86, 200, 14) +
      times(6, (index) => box('#FFFFFF', 8 + index * 36, 92, 16, 2)) +
      fill('#FFD02E', 'M62 26H124C138 26 142 40 142 56V82H58V32C58 28 59 26 62 26Z') +
      fill('#F58A1F', 'M141 50L160 58L141 66Z') +
      [64, 82, 100].map((x) => box('#12344D', x, 34, 14, 16, 3)).join('') +
      fill('#12344D', 'M118 34H126C131 34 134 42 134.5 50H118Z') +
      fill('#F2B100', 'M70 58C84 54 104 58 108 68C98 78 76 76 70 58Z') +
      [78, 122].map((x) => dot('#12344D', x, 83, 8.5) + dot('#FFFFFF', x, 83, 3)).join(''),
  },
  'Hôtel Oreiller': {
    ground: '#8FA9E0',
    ink: '#1E2F5C',
    font: 'DMSerifDisplay-Italic',
    art: () =>
      put(
        fill(
          '#1E2F5C',
          'M-47-27C-36-34-22-28 0-28S36-34 47-27C51-14 46-8 46 3S51 20 47 31C36 36 22 32 0 32S-36 36-47 31C-51 20-46 14-46 3S-51-14-47-27Z',
        ) +
          fill(
            '#FFFFFF',
            'M-44-24C-34-30-22-25 0-25S34-30 44-24C47-13 43-7 43 3S47 18 44 28C34 32 22 29 0 29S-34 32-44 28C-47 18-43 13-43 3S-47-13-44-24Z',
          ) +
          line('#C7D3F0', 2.6, 'M-22 3Q0 16 22 3M-30-6L-22 3M30-6L22 3'),
        100,
        52,
        0.92,
        -8,
      ) +
      fill('#FFE08A', 'M150 8A14 14 0 1 0 166 28A12 12 0 0 1 150 8Z') +
      put(star('#FFFFFF', 4, 4, 1.3), 34, 20) +
      put(star('#FFFFFF', 4, 3, 1), 22, 66),
  },
  'Auberge Bout du Bout': {
    ground: '#F9C9A3',
    ink: '#3B2A55',
    font: 'Shrikhand',
    art: () =>
      dot('#F2704B', 130, 30, 13) +
      fill('#7B6BA8', 'M0 50C40 30 70 42 100 40S170 26 200 46V100H0Z') +
      fill('#3B2A55', 'M0 64C50 44 80 50 104 46C140 40 170 58 200 60V100H0Z') +
      fill(
        '#F9E3C0',
        'M60 104C66 84 122 82 116 68C112 58 92 62 96 47H99C98 58 124 54 128 68C134 86 100 88 96 104Z',
      ) +
      fill('#FFF6E6', 'M90 34H106V47H90Z') +
      fill('#E5432D', 'M86 35L98 24L110 35Z') +
      box('#3B2A55', 95.5, 39, 5, 8),
  },
};
