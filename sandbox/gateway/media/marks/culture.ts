/*
 * Holds a table of marks whose art functions build SVG markup by joining strings, with later
 * shapes covering earlier ones. Most of the shapes come from the pen helpers, while a few raw tags
 * set stroke attributes that the elements inside them inherit. One picture is instead read from a
 * grid of letters, which a local helper turns into coloured squares. Results depend only on the
 * constants here, so repeated calls draw the same thing.
 */
import { around, box, dot, fill, line, oval, put, ring, times, words } from '../pen.ts';
import type { Mark } from './mark.ts';

/**
 * Looks up each letter in colours and draws nothing when it has no entry, which is how the dots
 * stay transparent. Squares are 0.15 larger than their step so that neighbours overlap and no
 * hairline shows between them. With x = 61 and size 5.6, column 10 starts at 117.
 */
const pixels = (
  rows: string[],
  colours: Record<string, string>,
  x: number,
  y: number,
  size: number,
) =>
  rows
    .flatMap((row, rowIndex) =>
      [...row].map((letter, columnIndex) =>
        colours[letter]
          ? box(
              colours[letter],
              x + columnIndex * size,
              y + rowIndex * size,
              size + 0.15,
              size + 0.15,
            )
          : '',
      ),
    )
    .join('');

/**
 * Fourteen letters by ten rows; at 5.6 a cell it covers 78.4 by 56. The letters get their colours
 * only from the palette passed with the grid.
 */
const peaPod = [
  '..........ddd.',
  '.......dddlld.',
  '....dddlllldd.',
  '..ddllppllpd..',
  '.dllplppplpd..',
  'ddlppplppld...',
  'dllpppllldd...',
  'ddllpllldd....',
  '.ddlllddd.....',
  '..ddddd.......',
];

export const culture: Record<string, Mark> = {
  'Page Papaye': {
    ground: '#0D5E5B',
    ink: '#FFD9A0',
    font: 'Fraunces-Black',
    // In the seed rows, half is half the number of seeds, which keeps each row even and centred on
    // x = 100. A half of 1 gives seeds at 97.4 and 102.6; a half of 3 gives six, from 87 to 113.
    art: () =>
      fill(
        '#2F8F5B',
        'M100 4C116 4 117 22 126 38C136 56 134 97 100 97S64 56 74 38C83 22 84 4 100 4Z',
      ) +
      fill(
        '#FF8A3D',
        'M100 9C112 9 113 26 122 41C131 58 128 92 100 92S69 58 78 41C87 26 88 9 100 9Z',
      ) +
      fill(
        '#FFB36B',
        'M100 32C108 32 117 50 117 64C117 76 110 82 100 82S83 76 83 64C83 50 92 32 100 32Z',
      ) +
      (
        [
          [42, 1],
          [50, 2],
          [58, 3],
          [66, 3],
          [74, 2],
        ] as const
      )
        .map(([y, half]) =>
          times(half * 2, (index) => oval('#1B1A1E', 100 + (index - half + 0.5) * 5.2, y, 2, 2.8)),
        )
        .join(''),
  },
  'Bulle à Bulle': {
    ground: '#FFD92E',
    ink: '#17171F',
    font: 'BagelFatOne',
    // The bubble's outline sits on a hand-written group because SVG passes stroke settings down to
    // the path inside it. The lettering names its font again, since art receives no arguments.
    art: () =>
      times(170, (index) => {
        // 170 dots make 17 columns by 10 rows, with odd rows pushed about half a step right. Index
        // 20 is column 3 of row 1, so x = 43.7 and y = 11.
        const [x, y] = [
          (index % 17) * 12.5 + (Math.floor(index / 17) % 2) * 6.2,
          Math.floor(index / 17) * 11,
        ];
        // The radius grows with x, from 1 at the left edge to 4.4 at x = 200, which makes the
        // halftone fade.
        return dot('#FFB000', x, y, 1 + (x / 200) * 3.4);
      }) +
      `<g stroke="#17171F" stroke-width="3.4" stroke-linejoin="round">${fill('#FFFFFF', 'M100 10C130 10 148 24 148 46C148 68 130 80 104 80L78 95L83 78C64 74 52 62 52 46C52 24 70 10 100 10Z')}</g>` +
      words('Bulle à\nBulle', {
        font: 'BagelFatOne',
        size: 21,
        colour: '#E0263C',
        x: 100,
        y: 44,
        leading: 0.95,
      }),
  },
  'Marque-Page Rouge': {
    ground: '#F5EFE2',
    ink: '#1F1B1A',
    font: 'DMSerifDisplay-Italic',
    // The text strokes stop at 74 and resume at 126, leaving 10 units clear on both sides of the
    // ribbon. The ribbon starts at -4 so that its top edge falls outside the picture.
    art: () =>
      times(11, (index) => {
        const y = 10 + index * 9;
        // Left strokes shorten at rows 3 and 7, right ones at 4 and 9, so no row is short on both
        // sides.
        const short = index % 4 === 3;
        return line(
          '#D5CABA',
          2,
          `M14 ${y}H${short ? 44 : 74}M126 ${y}H${index % 5 === 4 ? 152 : 186}`,
        );
      }) +
      fill('#D2232A', 'M84-4H116V86L100 72L84 86Z') +
      line('#A81218', 1.4, 'M89-4V78M111-4V78'),
  },
  'Lire en Marchant': {
    ground: '#3547C8',
    ink: '#FFE3C2',
    font: 'Syne-ExtraBold',
    // The ear pads come last to hide the ends of the headband at x = 62 and 138. The lines on the
    // pages use the ground colour, so the two must change together.
    art: () =>
      line('#FF8259', 6.5, 'M62 54V48C62 4 138 4 138 48V54') +
      fill(
        '#FFE3C2',
        'M100 42C92 36 80 34 70 36V80C80 78 92 80 100 86C108 80 120 78 130 80V36C120 34 108 36 100 42Z',
      ) +
      line(
        '#3547C8',
        2.2,
        'M100 44V84M78 46C84 46 88 47 92 49M78 55C84 55 88 56 92 58M122 46C116 46 112 47 108 49M122 55C116 55 112 56 108 58',
      ) +
      box('#FF8259', 55, 48, 14, 28, 7) +
      box('#FF8259', 131, 48, 14, 28, 7),
  },
  'Vinyle Vanille': {
    ground: '#F6E2AE',
    ink: '#2B1B12',
    font: 'Shrikhand',
    // The petals reach 19 units from the centre and the innermost groove has radius 23, so the
    // flower stays within the label area.
    art: () =>
      dot('#1D1714', 100, 50, 43) +
      [38, 33, 28, 23].map((r) => ring('#3A2E28', 1, 100, 50, r)).join('') +
      put(
        around(6, fill('#FFF8E3', 'M0 0C-6-6-5-15 0-19C5-15 6-6 0 0Z')) +
          dot('#F0A92B', 0, 0, 4.6) +
          dot('#1D1714', 0, 0, 1.4),
        100,
        50,
        1,
        12,
      ),
  },
  'Pixel Pois': {
    ground: '#211A45',
    ink: '#9BE564',
    font: 'Silkscreen',
    // The loose squares match the 5.6 cell of the grid. The zero defaults are there because these
    // rows are typed as plain number arrays, whose length the compiler doesn't know.
    art: () =>
      pixels(peaPod, { d: '#2F8F46', l: '#5CC25A', p: '#C8F58A' }, 61, 18, 5.6) +
      [
        [20, 20],
        [34, 74],
        [168, 26],
        [182, 80],
        [46, 40],
        [154, 62],
      ]
        .map(([x = 0, y = 0], index) => box(index % 2 ? '#FF5FA2' : '#6D5CE0', x, y, 5.6, 5.6))
        .join('') +
      box('#FF5FA2', 61, 80, 5.6, 5.6),
  },
  'Dé Pipelette': {
    ground: '#12A08F',
    ink: '#FFFFFF',
    font: 'BagelFatOne',
    // The pips stand 20 across and 18 down from (102, 44), the middle of the white bubble without
    // its tail.
    art: () =>
      fill(
        '#0C7A6D',
        'M70 24H112A12 12 0 0 1 124 36V72A12 12 0 0 1 112 84H92L74 98L76 84A12 12 0 0 1 58 72V36A12 12 0 0 1 70 24Z',
      ) +
      fill(
        '#FFFFFF',
        'M78 10H126A12 12 0 0 1 138 22V66A12 12 0 0 1 126 78H104L86 92L88 78H78A12 12 0 0 1 66 66V22A12 12 0 0 1 78 10Z',
      ) +
      [
        [82, 26],
        [122, 26],
        [102, 44],
        [82, 62],
        [122, 62],
      ]
        .map(([x = 0, y = 0]) => dot('#F2542D', x, y, 6.2))
        .join(''),
  },
  'Accord Parfait Presque': {
    ground: '#F8F4EC',
    ink: '#15151B',
    font: 'DMSerifDisplay-Italic',
    // Separators fall every 20 units from -8.5. The dark keys straddle them except at 31.5, 91.5
    // and 171.5, which gives the piano's groups of two and three. Starting those keys at -6 hides
    // their rounded tops.
    art: () =>
      box('#F0603A', 91.5, 0, 18, 100) +
      times(12, (index) => box('#CFC6B8', -8.5 + index * 20, 0, 1.4, 100)) +
      [-8, 12, 52, 72, 112, 132, 152, 192]
        .map((x) => box('#15151B', x - 6, -6, 13, 66, 2))
        .join(''),
  },
  'Onde Ronde': {
    ground: '#FF5470',
    ink: '#FFFFFF',
    font: 'Unbounded-ExtraBold',
    // The discs must go from largest to smallest, 96 down to 28, or a big one would cover the
    // rest.
    art: () =>
      (['#F0406A', '#D62F6F', '#B32478', '#861D7C', '#5A1A75'] as const)
        .map((colour, index) => dot(colour, 100, 50, 96 - index * 17))
        .join('') + dot('#FFD166', 100, 50, 13),
  },
  'Câble Coquin': {
    ground: '#BDF0A5',
    ink: '#14302B',
    font: 'Unbounded-ExtraBold',
    art: () =>
      line(
        '#14302B',
        6,
        'M-4 68C34 68 62 20 92 20C114 20 118 56 95 56C72 56 74 24 100 26C118 28 112 66 126 66H130',
      ) +
      fill('#FF6B4A', 'M124 57H136A4 4 0 0 1 140 61V71A4 4 0 0 1 136 75H124Z') +
      box('#14302B', 140, 61, 8, 10, 1.5),
  },
  'Photo Pomme': {
    ground: '#F3F0E6',
    ink: '#B81F3A',
    font: 'Syne-ExtraBold',
    // The hexagon is painted in the ground colour to look like a hole. Each blade line carries on
    // one of its edges at the same slope and ends about 34.6 from the centre, inside the disc's
    // 38.
    art: () =>
      dot('#D92E48', 100, 54, 38) +
      put(
        fill('#F3F0E6', 'M0-13L11.3-6.5V6.5L0 13L-11.3 6.5V-6.5Z') +
          around(6, line('#F3F0E6', 2.6, 'M0-13L34 6.6')),
        100,
        54,
      ) +
      fill('#4FA35A', 'M102 17C102 6 112 0 124 2C124 12 114 19 102 17Z'),
  },
  'Écran Total Flou': {
    ground: '#143D36',
    ink: '#FFF3DC',
    font: 'Unbounded-ExtraBold',
    // The opening and closing group tags must stay around the three frames, which take their
    // missing fill and stroke width from it. Number is needed because the mixed rows are typed as
    // string or number. The first frame lands at (54, 19).
    art: () =>
      `<g fill="none" stroke-width="5" opacity=".95">` +
      [
        ['#F2B632', -6, -3],
        ['#F26B4E', 6, 3],
        ['#FFF3DC', 0, 0],
      ]
        .map(
          ([colour, x, y]) =>
            `<rect stroke="${colour}" x="${60 + Number(x)}" y="${22 + Number(y)}" width="80" height="50" rx="7"/>`,
        )
        .join('') +
      '</g>' +
      line('#FFF3DC', 5, 'M84 84H116'),
  },
};
