import {
  around,
  box,
  dot,
  fill,
  line,
  mirror,
  oval,
  put,
  ring,
  star,
  stitches,
  times,
} from '../pen.ts';
import type { Mark } from './mark.ts';

const seat = (x: number, colour: string, shade: string, y = 46) =>
  box(colour, x - 17, y, 34, 52, 12) +
  box(shade, x - 20, y + 34, 40, 30, 8) +
  line('#F4B24A', 1.4, `M${x - 9} ${y + 9}H${x + 9}`);

const pine = (x: number, y: number, colour: string, size = 1) =>
  put(
    box('#6B4324', -2, -4, 4, 10) + fill(colour, 'M0-46L14-22H8L19-2H-19L-8-22H-14Z'),
    x,
    y,
    size,
  );

const corn = (x: number, y: number, colour: string) =>
  dot(colour, x, y, 8) +
  dot(colour, x + 8, y + 3, 7) +
  dot(colour, x - 6, y + 5, 7) +
  dot('#F2C879', x + 1, y + 4, 2.4);

const dancer = (colour: string) =>
  dot(colour, 0, -30, 9) +
  fill(colour, 'M-5-24H5L20-16V-8L8-10L14 20H5V36H-5V20H-14L-8-10L-20-8V-16Z');

export const outings: Record<string, Mark> = {
  'Ciné Comète': {
    ground: '#1A1748',
    ink: '#FFD65A',
    font: 'Unbounded-ExtraBold',
    art: () =>
      [
        [24, 72],
        [52, 88],
        [150, 14],
        [176, 40],
        [186, 82],
        [120, 90],
        [14, 14],
      ]
        .map(([x = 0, y = 0], index) => dot('#8E88D8', x, y, 1 + (index % 3) * 0.5))
        .join('') +
      put(
        fill('#F2547D', 'M0-22L-130-30V30L0 22Z') +
          fill('#FF8F5C', 'M0-14L-130-18V18L0 14Z') +
          times(
            9,
            (index) =>
              box('#1A1748', -30 - index * 12, -21.5 - index * 0.6, 6, 5, 1) +
              box('#1A1748', -30 - index * 12, 16.5 + index * 0.6, 6, 5, 1),
          ) +
          dot('#FFD65A', 2, 0, 25) +
          put(star('#FFF7DA', 5, 14, 6), 2, 0, 1, 14),
        112,
        58,
        1,
        24,
      ),
  },
  'Le Grand Strapontin': {
    ground: '#3D0A1C',
    ink: '#F4B24A',
    font: 'DMSerifDisplay-Italic',
    art: () =>
      [10, 55, 145, 190].map((x) => seat(x, '#8E1F35', '#6E1428', 54)).join('') +
      box('#D9304A', 73, 14, 54, 70, 18) +
      box('#F0566B', 81, 22, 38, 40, 11) +
      box('#A81C35', 69, 62, 62, 40, 11) +
      line('#F4B24A', 2, 'M90 72H110'),
  },
  'Pop Corne Palace': {
    ground: '#F8C62F',
    ink: '#C4202F',
    font: 'Shrikhand',
    art: () =>
      mirror(
        fill('#FFF7E6', 'M74 52C54 54 42 38 50 16C56 32 66 36 78 36Z') +
          fill('#E7D3B0', 'M46 29C48 23 49 20 50 16C52 22 54 26 57 29Z'),
      ) +
      corn(84, 34, '#FFF7E6') +
      corn(100, 27, '#FFFDF5') +
      corn(114, 35, '#FFF7E6') +
      fill('#FFF7E6', 'M70 42H130L122 96H78Z') +
      fill('#D42A3A', 'M70 42H82L87 96H78ZM94 42H106L104 96H96ZM118 42H130L122 96H113Z') +
      box('#D42A3A', 67, 39, 66, 7, 3),
  },
  'Plein Air Ciné': {
    ground: '#15314F',
    ink: '#FFE7A6',
    font: 'PoiretOne',
    art: () =>
      [
        [16, 12],
        [40, 30],
        [30, 52],
        [160, 12],
        [182, 30],
        [170, 50],
        [100, 6],
        [66, 10],
        [136, 8],
      ]
        .map(([x = 0, y = 0], index) => put(star('#FFE7A6', 4, 3 + (index % 3), 0.9), x, y))
        .join('') +
      fill('#245C4A', 'M0 80C50 60 150 60 200 80V100H0Z') +
      line('#0C2036', 3, 'M62 26V82M138 26V82') +
      box('#FFF9EA', 62, 24, 76, 42, 1) +
      dot('#F26B4E', 100, 45, 12) +
      fill('#2F7FB0', 'M62 52Q72 46 81 52T100 52T119 52T138 52V66H62Z') +
      fill('#173F35', 'M0 92C60 78 140 78 200 92V100H0Z') +
      times(7, (index) => dot('#0C2036', 70 + index * 10, 88 - (index % 2), 3.4)),
  },
  'Parc Zigomar': {
    ground: '#FF8A3C',
    ink: '#2A1338',
    font: 'Shrikhand',
    art: () =>
      mirror(
        fill(
          '#2A1338',
          'M100 52C90 36 70 34 56 50C46 62 32 62 24 48C22 76 48 90 74 82C88 78 96 70 100 62Z',
        ),
      ) +
      [
        [66, 36, -20],
        [82, 33, 6],
        [97, 41, 38],
      ]
        .map(([x = 0, y = 0, turn = 0], index) =>
          put(
            box(['#FFE9C7', '#E5304F', '#FFE9C7'][index] ?? '', -7.5, -11, 15, 10, 3) +
              dot('#2A1338', -4, 0, 2) +
              dot('#2A1338', 4, 0, 2) +
              dot('#FFE9C7', 0, -14, 3.4),
            x,
            y,
            1,
            turn,
          ),
        )
        .join(''),
  },
  'Aqua Turlututu': {
    ground: '#2BB3D6',
    ink: '#FFFFFF',
    font: 'BagelFatOne',
    art: () =>
      line(
        '#D6F4FB',
        4,
        'M100 16C92 2 78 2 72 14M100 16C108 2 122 2 128 14M100 16C98 6 100 2 100-4M100 16C84 8 66 16 62 30M100 16C116 8 134 16 138 30',
      ) +
      fill('#FFD23F', 'M100 14L132 82H68Z') +
      fill(
        '#F2547D',
        'M92.5 30L110 36L114 44L88 36ZM84 48L118.5 54L122.5 62L80 57ZM76.5 65L126.5 71L130 78L72 74Z',
      ) +
      fill(
        '#0F7FA8',
        'M0 76Q10 68 20 76T40 76T60 76T80 76T100 76T120 76T140 76T160 76T180 76T200 76V100H0Z',
      ) +
      fill(
        '#0B6387',
        'M-10 88Q0 80 10 88T30 88T50 88T70 88T90 88T110 88T130 88T150 88T170 88T190 88T210 88V100H-10Z',
      ),
  },
  'Forêt Funambule': {
    ground: '#D8EBC4',
    ink: '#1F4F3A',
    font: 'Fraunces-Black',
    art: () =>
      [
        [12, 98, '#8FC28A', 1.3],
        [40, 100, '#5E9F6A', 1.5],
        [160, 100, '#5E9F6A', 1.5],
        [190, 98, '#8FC28A', 1.3],
        [68, 104, '#2B6B4A', 1.9],
        [134, 104, '#2B6B4A', 1.9],
      ]
        .map(([x, y, colour, size]) => pine(Number(x), Number(y), String(colour), Number(size)))
        .join('') +
      line('#1F3B2D', 1.8, 'M64 44Q100 56 138 44') +
      line('#E8502F', 2.6, 'M78 33L122 37') +
      dot('#E8502F', 101, 21, 4.4) +
      line('#E8502F', 4, 'M101 28V38') +
      line('#E8502F', 2.6, 'M101 38L97 49M101 38L105 50'),
  },
  'Ferme des Culottes': {
    ground: '#A7D8C5',
    ink: '#B32C33',
    font: 'BagelFatOne',
    art: () =>
      fill(
        '#FFF9EF',
        'M60 30C66 38 72 42 82 42C96 42 104 34 108 22C112 10 128 8 132 20C138 40 132 64 104 66C76 68 58 52 60 30Z',
      ) +
      fill('#E3DACA', 'M78 46C88 42 102 44 106 52C98 62 82 60 78 46Z') +
      fill('#D9303A', 'M112 12C110 4 116 2 118 6C120 0 126 1 126 6C131 4 133 10 130 14Z') +
      fill('#F6A623', 'M134 20L144 24L134 28Z') +
      fill('#D9303A', 'M130 29C135 30 134 38 130 38S126 31 130 29Z') +
      dot('#3B1F18', 125, 20, 2) +
      fill('#3F6FD1', 'M80 60H118L122 80H102L99 70L96 80H76Z') +
      [
        [86, 66],
        [94, 74],
        [108, 67],
        [114, 75],
        [82, 75],
      ]
        .map(([x = 0, y = 0]) => dot('#FFF9EF', x, y, 1.7))
        .join('') +
      line('#F6A623', 3, 'M86 80V93H93M112 80V93H119'),
  },
  'Musée du Presque Rien': {
    ground: '#E6DFD2',
    ink: '#2A2622',
    font: 'PoiretOne',
    art: () =>
      box('#C9BFAE', 58, 15, 90, 76, 1) +
      box('#C08A2E', 55, 11, 90, 76, 1) +
      box('#E2B04A', 58, 14, 84, 70) +
      box('#FFFDF8', 64, 20, 72, 58) +
      dot('#D2232A', 111, 55, 2.2) +
      box('#FFFDF8', 160, 62, 12, 8) +
      line('#B9AE9B', 0.8, 'M162 65H169M162 67.5H166'),
  },
  'Théâtre du Tabouret': {
    ground: '#24101F',
    ink: '#FFE3A3',
    font: 'DMSerifDisplay-Italic',
    art: () =>
      fill('#4A2440', 'M92-4H108L146 92H54Z') +
      oval('#FFE3A3', 100, 89, 42, 6.5) +
      line('#5C2E14', 4, 'M88 52L80 88M112 52L120 88M84 74H116') +
      box('#A85A28', 78, 46, 44, 8, 4) +
      mirror(
        fill('#C4203A', 'M-2-2H46C48 40 36 78 18 102H-2Z') +
          line('#8E1228', 2.6, 'M34 0C34 40 24 74 10 100M20 0C20 40 14 66 2 92'),
      ) +
      fill('#E2384F', 'M0-2H200V8Q190 18 180 8T160 8T140 8T120 8T100 8T80 8T60 8T40 8T20 8T0 8Z'),
  },
  'Cirque Cerise': {
    ground: '#FFD9DF',
    ink: '#B3122F',
    font: 'Shrikhand',
    art: () =>
      line('#3C7A3E', 3, 'M100 22C100 10 108 4 118 4') +
      fill('#57A653', 'M108 7C116-2 128 0 130 4C124 11 114 12 108 7Z') +
      dot('#D91E3E', 100, 27, 10.5) +
      dot('#F47C90', 96.5, 23.5, 2.6) +
      fill('#FFFDF6', 'M100 34C88 50 70 56 54 60H146C130 56 112 50 100 34Z') +
      fill(
        '#D91E3E',
        'M100 34C94 48 84 56 72 60H90C96 52 99 44 100 34ZM100 34C106 48 116 56 128 60H110C104 52 101 44 100 34Z',
      ) +
      box('#FFFDF6', 60, 60, 80, 36) +
      [60, 82, 104, 126]
        .map((x, index) => box('#D91E3E', x + (index > 1 ? 0 : 0), 60, 11, 36))
        .join('') +
      fill('#5A0C1E', 'M100 66L112 96H88Z') +
      fill('#F7B733', 'M52 58H148V62Q142 70 136 62T124 62T112 62T100 62T88 62T76 62T64 62T52 62Z'),
  },
};

export const cards: Record<string, Mark> = {
  'Carte Farandole': {
    ground: '#30206E',
    ink: '#FFFFFF',
    font: 'BagelFatOne',
    art: () =>
      put(
        ['#FF5C6C', '#FF9A3D', '#FFD447', '#63C98A', '#3FB8D9', '#5B86F0', '#A06BE8', '#F07AC0']
          .map(
            (colour, index) =>
              `<g transform="rotate(${index * 45})">${put(box(colour, -8, -14, 16, 24, 3.5) + box('#FFFFFF', -4.5, -10, 9, 2.4, 1.2), 0, -30, 1, 22)}</g>`,
          )
          .join(''),
        100,
        50,
      ),
  },
  'Carte Ribambelle': {
    ground: '#FF6B57',
    ink: '#FFF6E6',
    font: 'BagelFatOne',
    art: () =>
      times(
        7,
        (index) =>
          put(dancer('#D94B3B'), -19 + index * 40, 57, 1) +
          put(dancer(index % 2 ? '#FFE2B8' : '#FFF6E6'), -20 + index * 40, 54, 1),
      ),
  },
  'E-carte Billetterie': {
    ground: '#4B35C9',
    ink: '#FFFFFF',
    font: 'Syne-ExtraBold',
    art: () =>
      put(
        fill('#FFC94A', 'M-44-24H14A6 6 0 0 0 26-24H44V24H26A6 6 0 0 0 14 24H-44Z') +
          stitches('#4B35C9', 1.8, 'M20-15V16', 3.4) +
          put(star('#4B35C9', 5, 14, 6), -14, 0) +
          line('#4B35C9', 2.4, 'M29-8H38M29 0H38M29 8H35'),
        100,
        50,
        1,
        -14,
      ) +
      ring('#6A55E0', 5, 22, 16, 20) +
      ring('#6A55E0', 5, 186, 88, 26) +
      put(around(8, line('#6A55E0', 4, 'M0-9V-16')), 172, 20),
  },
};
