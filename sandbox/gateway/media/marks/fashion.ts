/*
 * Draws a table of marks as SVG strings, using small builders for motifs that need a repeated
 * pattern or several colourings. Those builders draw around their own origin, and the art
 * functions then position, turn or reflect the result; the knitted pattern is the exception and
 * fills the whole picture directly. Each art function joins its pieces from back to front. Several
 * details that look like holes are painted in the ground colour, so that colour often appears more
 * than once in an entry.
 */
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
  words,
} from '../pen.ts';
import type { Mark } from './mark.ts';

/** A moon of linen threads; the gaps between them have the colour of the sky. */
const linenMoon = (colour: string, sky: string) =>
  fill(colour, 'M22-31A38 38 0 1 0 22 31A32 32 0 1 1 22-31Z') +
  times(17, (index) => line(sky, 1.5, `M-40 ${index * 4.6 - 36.8}H24`));

/**
 * One hole at (6, 6) is repeated around the centre to give four, at 6 units either way. The
 * thread's cross runs between those same points and has to be painted after the holes.
 */
const button = (colour: string, shade: string, thread: string) =>
  dot(colour, 0, 0, 27) +
  ring(shade, 2.5, 0, 0, 20) +
  around(4, dot(shade, 6, 6, 3.4)) +
  line(thread, 2.4, 'M-6-6L6 6M6-6L-6 6');

/** Colourwork, one letter a stitch. */
const knittedStar = [
  '.....a...b...b...a..',
  'a........bb.bb.....a',
  '...a.....bb.bb...a..',
  '......bbb.b.b.bbb...',
  '.a.....bbb...bbb...a',
  '...a................',
  '.a.....bbb...bbb...a',
  '......bbb.b.b.bbb...',
  '...a.....bb.bb...a..',
  'a........bb.bb.....a',
  '.....a...b...b...a..',
];

/**
 * Scans the whole pattern once per colour and gathers the matching stitches into a single path, so
 * there is one element per colour instead of one per stitch. A letter without a colour is left
 * undrawn. Stitches are 8.8 wide on a step of 10; each is 10.6 tall on a step of 9.4, so its point
 * dips into the notch of the stitch below.
 */
const knitting = (pattern: string[], colours: Record<string, string>) =>
  Object.entries(colours)
    .map(([letter, colour]) =>
      fill(
        colour,
        pattern
          .flatMap((row, y) =>
            [...row].map((stitch, x) =>
              stitch === letter
                ? `M${x * 10 + 0.6} ${y * 9.4 - 3}l4.4 4.6 4.4-4.6v5.6l-4.4 5-4.4-5z`
                : '',
            ),
          )
          .join(''),
      ),
    )
    .join('');

/**
 * The outline is 76 units tall, centred on the origin. The tread is one path of relative zigzags,
 * so moving a starting point shifts its whole row. The sandal below has its own copy of this
 * outline, and a change here doesn't reach it.
 */
const sole = (colour: string, tread: string) =>
  fill(
    colour,
    'M0-38C10-38 15-29 14-17C13-7 9-3 10 8C11 16 12 21 11 27C9 35 4 38-1 38C-8 38-12 33-12 25C-12 15-8 10-9 0C-10-9-15-14-14-24C-13-33-8-38 0-38Z',
  ) +
  line(
    tread,
    2.6,
    'M-8-28l4-4 4 4 4-4 4 4M-9-19l4-4 4 4 4-4 5 4M-8-10l4-4 4 4 4-4 4 4M-6 18l4-4 4 4 4-4M-6 27l4-4 4 4 4-4',
  );

/** A sandal that could fly. */
const sandal =
  fill(
    '#F0674A',
    'M0-38C10-38 15-29 14-17C13-7 9-3 10 8C11 16 12 21 11 27C9 35 4 38-1 38C-8 38-12 33-12 25C-12 15-8 10-9 0C-10-9-15-14-14-24C-13-33-8-38 0-38Z',
  ) +
  line('#FBEBD9', 4, 'M0-24L-11-8M0-24L11-8M-10 20H10') +
  fill('#0F6F73', 'M10 18C18 20 30 12 32-2C27 2 24 2 22 2C26-4 26-9 25-13C18-8 10 2 10 18Z');

export const fashion: Record<string, Mark> = {
  'Lin & Lune': {
    ground: '#1E2B4A',
    ink: '#F6E7C8',
    font: 'DMSerifDisplay-Italic',
    // The second colour must equal the ground: the stripes are painted across the moon and beyond
    // its edge, and only a matching colour makes them read as gaps.
    art: () =>
      put(linenMoon('#F6E7C8', '#1E2B4A'), 104, 50, 1, -24) +
      put(star('#E9B949', 4, 8, 2.2), 124, 40),
  },
  'Trois Boutons': {
    ground: '#D8452E',
    ink: '#FFF1DC',
    font: 'Fraunces-Black',
    // The middle button's radius grows to about 31.3, while its neighbours keep 27. With centres
    // 64 apart, that leaves under 6 units between them.
    art: () =>
      put(button('#F4B63F', '#B5691B', '#D8452E'), 36, 50, 1, 20) +
      put(button('#FFF1DC', '#D9B48A', '#D8452E'), 100, 50, 1.16, 8) +
      put(button('#22406B', '#101F3A', '#FFF1DC'), 164, 50, 1, -14),
  },
  'Veste & Vent': {
    ground: '#9FD4E6',
    ink: '#123A52',
    font: 'Syne-ExtraBold',
    art: () =>
      line('#123A52', 4, 'M62 14V100') +
      fill(
        '#F0592A',
        'M64 18C84 14 96 26 114 25C130 24 138 18 150 22L147 44C136 42 130 50 116 53C98 56 84 46 64 52Z',
      ) +
      fill(
        '#FFF6E6',
        'M80 18C90 20 97 25 107 25.5L106 53C97 53 88 49 79 48.5ZM124 23.5C132 22 136 20 142 20.5L139 43.5C133 43.5 129 47 123 50.5Z',
      ) +
      dot('#123A52', 145, 27, 1.8) +
      dot('#123A52', 144, 33, 1.8) +
      dot('#123A52', 143, 39, 1.8) +
      line('#FFFFFF', 3, 'M84 70H138C148 70 148 84 139 83M76 80H116'),
  },
  Mirliflore: {
    ground: '#F8C6CF',
    ink: '#A3123A',
    font: 'DMSerifDisplay-Italic',
    // Each petal spans 1 to 21 units from the flower's centre, so the yellow dot of radius 5.5
    // must come after them to cover the roots.
    art: () =>
      put(around(5, oval('#E8416B', 0, -11, 7, 10)) + dot('#FFD35C', 0, 0, 5.5), 100, 30, 1) +
      words('Mirliflore', {
        font: 'DMSerifDisplay-Italic',
        size: 23,
        colour: '#A3123A',
        x: 100,
        y: 77,
      }),
  },
  'La Maille Filante': {
    ground: '#2C4A3E',
    ink: '#F5E9D3',
    font: 'Fraunces-Black',
    // The dot has a colour here, so background stitches are drawn too. Twenty letters by eleven
    // rows fill the picture from edge to edge.
    art: () => knitting(knittedStar, { '.': '#3B6152', a: '#F2A93B', b: '#F5E9D3' }),
  },
  'Denim Dodu': {
    ground: '#2B568A',
    ink: '#F7D9A0',
    font: 'Shrikhand',
    // The stitched frame keeps 3.5 units inside the patch on every side, so resizing the patch
    // means reworking that path. The long seams mirror each other about y = 50: 7 with 93, and 12
    // with 88.
    art: () =>
      stitches('#E99A3C', 1.3, 'M0 7H200M0 12H200M0 88H200M0 93H200') +
      box('#B96B35', 56, 24, 88, 52, 3) +
      stitches('#F7D9A0', 1.2, 'M59.5 27.5H140.5V72.5H59.5Z', 2.4) +
      words('Denim\nDodu', {
        font: 'Shrikhand',
        size: 21,
        colour: '#3A1C0B',
        x: 100,
        y: 47.5,
        leading: 0.95,
      }),
  },
  'Second Souffle': {
    ground: '#EFE7D6',
    ink: '#1F5C46',
    font: 'Syne-ExtraBold',
    // The hook is three quarters of a circle around (100, 27) and stops at (89, 27). The triangle
    // is centred on that x to form an arrowhead pointing down.
    art: () =>
      line('#1F5C46', 5.5, 'M100 46V38A11 11 0 1 0 89 27') +
      line('#1F5C46', 5.5, 'M100 46L62 70C56 74 58 80 65 80H135C142 80 144 74 138 70Z') +
      fill('#E8633A', 'M80.5 26H97.5L89 38Z'),
  },
  'Semelle Folle': {
    ground: '#FFCB2E',
    ink: '#4A1FB8',
    font: 'Shrikhand',
    // The second sole is flipped inside its own group before put handles it, which makes the other
    // foot without flipping its position or tilt. The tread takes the ground colour to look cut
    // through.
    art: () =>
      put(sole('#4A1FB8', '#FFCB2E'), 84, 52, 1.08, -14) +
      put(`<g transform="scale(-1 1)">${sole('#F2542D', '#FFCB2E')}</g>`, 118, 47, 1.08, 16),
  },
  'Sabot Verni': {
    ground: '#173F35',
    ink: '#F3D9B1',
    font: 'DMSerifDisplay-Italic',
    // The studs run from x = 64 to 137.8 at y = 69.5, covering the join between the sole and the
    // upper, so they come last.
    art: () =>
      fill(
        '#D9A566',
        'M56 68H143C147 77 143 82 132 82H102C94 82 90 78 84 78V90H60C57 84 55 76 56 68Z',
      ) +
      fill('#C22F2F', 'M62 70C56 50 66 34 84 32C82 44 92 48 106 49C128 50 144 56 143 70Z') +
      line('#F7B9A6', 3.2, 'M112 56C122 57 130 59 134 63') +
      times(10, (index) => dot('#F3D9B1', 64 + index * 8.2, 69.5, 1.5)),
  },
  'Besace & Cie': {
    ground: '#F1DFC6',
    ink: '#4A2412',
    font: 'Fraunces-Black',
    // The strap goes first because its ends at y = 50 must disappear behind the bag, which starts
    // at 42. The flap repeats the bag's top edge, and the clasp is centred on the flap's lowest
    // point, y = 66.
    art: () =>
      line('#4A2412', 4.5, 'M66 50C62 2 138 2 134 50') +
      fill('#B4622D', 'M60 42H140C144 68 134 88 116 88H84C66 88 56 68 60 42Z') +
      fill('#8C431A', 'M60 42H140C142 58 124 66 100 66S58 58 60 42Z') +
      stitches('#F1DFC6', 1.3, 'M64 46C66 56 82 62 100 62S134 56 136 46', 2.4) +
      box('#F0B441', 94, 59, 12, 14, 3) +
      dot('#4A2412', 100, 66, 2),
  },
  'Pieds Légers': {
    ground: '#FBEBD9',
    ink: '#0F6F73',
    font: 'Shrikhand',
    // The sandal is a ready-made string, not a function. It is placed and tilted before being
    // reflected, so the pair lean in opposite ways.
    art: () => mirror(put(sandal, 118, 51, 1, 6)),
  },
  'Rosée Pirouette': {
    ground: '#F9DAD4',
    ink: '#A52748',
    font: 'DMSerifDisplay-Italic',
    // The drop's round end is a half circle: 130 to 70 is twice the radius of 30. The curl starts
    // at that circle's centre, (100, 62).
    art: () =>
      fill('#C93A5C', 'M100 8C112 28 130 42 130 62A30 30 0 0 1 70 62C70 42 88 28 100 8Z') +
      line(
        '#FBE3DE',
        4,
        'M100 62C104 58 108 62 106 67C103 74 91 73 89 64C87 52 100 45 110 50C122 56 122 74 110 81',
      ),
  },
  'Mousse & Miel': {
    ground: '#F5A81C',
    ink: '#5A2A00',
    font: 'BagelFatOne',
    // The bubbles are drawn in the ground colour over the pale middle cell, so they look like
    // openings and must follow it.
    art: () => {
      // The cell is 38 wide and 44 tall. Centres 41 apart leave 3 units between neighbours, and
      // the rows above and below shift by half a step, 20.5.
      const cell = (colour: string) => fill(colour, 'M0-22L19-11V11L0 22L-19 11V-11Z');
      return (
        (
          [
            [100, 50, '#FFF4D6'],
            [59, 50, '#FFC24A'],
            [141, 50, '#FFC24A'],
            [79.5, 15, '#FFC24A'],
            [120.5, 15, '#FFB52E'],
            [79.5, 85, '#FFB52E'],
            [120.5, 85, '#FFC24A'],
            [18, 50, '#FFB52E'],
            [182, 50, '#FFB52E'],
            [38.5, 85, '#FFC24A'],
            [161.5, 15, '#FFC24A'],
          ] as const
        )
          .map(([x, y, colour]) => put(cell(colour), x, y))
          .join('') +
        ring('#F5A81C', 3, 96, 53, 9) +
        ring('#F5A81C', 3, 108, 43, 4.5) +
        dot('#F5A81C', 109, 58, 2.4)
      );
    },
  },
  'Éclat Zéro': {
    ground: '#19161F',
    ink: '#FFFFFF',
    font: 'Unbounded-ExtraBold',
    // The stroke of 13 lies half inside the ellipse, leaving 20.5 by 27.5 clear from the centre.
    // The large sparkle reaches 15 by 19, so it fits without touching.
    art: () =>
      `<ellipse fill="none" stroke="#FF5A3C" stroke-width="13" cx="100" cy="50" rx="27" ry="34"/>` +
      put(
        fill('#FFFFFF', 'M0-19C2-5 5-2 15 0C5 2 2 5 0 19C-2 5-5 2-15 0C-5-2-2-5 0-19Z'),
        100,
        50,
      ) +
      put(fill('#FFD9CF', 'M0-10C1-3 3-1 8 0C3 1 1 3 0 10C-1 3-3 1-8 0C-3-1-1-3 0-10Z'), 136, 20),
  },
  'Le Peigne Sage': {
    ground: '#F3C6A5',
    ink: '#2B2D6E',
    font: 'Fraunces-Black',
    art: () =>
      box('#2B2D6E', 58, 22, 84, 18, 9) +
      times(11, (index) => {
        // Eleven teeth step by 7.2. The 2 added below moves them to 64 through 136, centred on the
        // comb's back.
        const x = 62 + index * 7.2;
        // Half a sine wave makes the middle teeth longest. The end teeth are 30 long and stop at y
        // = 66; tooth 5 is 44 long and stops at 80. All start at 36, inside the back, so no gap
        // shows.
        const length = 30 + 14 * Math.sin((index / 10) * Math.PI);
        return line('#2B2D6E', 3.6, `M${x + 2} 36V${(36 + length).toFixed(1)}`);
      }) +
      dot('#F3C6A5', 86, 31, 2.4) +
      dot('#F3C6A5', 114, 31, 2.4) +
      line('#F3C6A5', 2, 'M96 32Q100 35 104 32'),
  },
  'Bain de Brume': {
    ground: '#0D4A52',
    ink: '#F7DFA5',
    font: 'PoiretOne',
    // The inner arch must follow the outer one, and the stars come after both. Each star's inner
    // radius is 0.55 of its outer one, so a 5 gives 2.75 and the points stay blunt.
    art: () =>
      fill('#146873', 'M42 100C42 0 158 0 158 100Z') +
      fill('#1C8490', 'M60 100C60 26 140 26 140 100Z') +
      (
        [
          [100, 22, 5],
          [78, 34, 4],
          [122, 34, 4],
          [100, 44, 6],
          [64, 56, 4],
          [136, 56, 4],
          [84, 62, 4.5],
          [116, 62, 4.5],
          [100, 80, 5],
        ] as const
      )
        .map(([x, y, r]) => put(star('#F7DFA5', 8, r, r * 0.55), x, y))
        .join(''),
  },
  'Fleur de Nez': {
    ground: '#E3D3F4',
    ink: '#4B1D73',
    font: 'PoiretOne',
    // The flower comes last because its lower petals can hang over the bottle's neck, which starts
    // at y = 36.
    art: () =>
      box('#4B1D73', 76, 46, 48, 44, 8) +
      box('#F39A2D', 82, 62, 36, 22, 4) +
      box('#F3C34A', 93, 36, 14, 11, 2) +
      put(around(6, oval('#EC4F73', 0, -9, 5.4, 8.5)) + dot('#FFD968', 0, 0, 5), 100, 24),
  },
  'Perle Perdue': {
    ground: '#10284A',
    ink: '#F5EFE6',
    font: 'PoiretOne',
    // The loose pearl sits at x = 100, directly under the gap left in the string.
    art: () =>
      times(19, (index) => {
        const x = 10 + index * 10;
        // A parabola hangs the string: y is 40 in the middle and about 9.2 at x = 10, since 0.9
        // squared times 38 is 30.8.
        const y = 40 - ((x - 100) / 100) ** 2 * 38;
        // Bead 9, at x = 100, is left out on purpose of the picture. Beads 8 and 10 are both even,
        // so the gap has the same colour on either side.
        return index === 9 ? '' : dot(index % 2 ? '#F5EFE6' : '#D9CFC2', x, y, 4.6);
      }) +
      dot('#F5EFE6', 100, 70, 14) +
      `<path fill="none" stroke="#FFFFFF" stroke-width="3" stroke-linecap="round" d="M92 68A8.5 8.5 0 0 1 98 61"/>`,
  },
  'L’Heure Juste': {
    ground: '#F2EDE2',
    ink: '#1C1B1A',
    font: 'PoiretOne',
    // The hour tick is centred on x = 0 above the origin so that its twelve copies point outwards.
    // They end at 34, which leaves a rim of 5 on the face.
    art: () =>
      dot('#1C1B1A', 100, 50, 39) +
      put(around(12, box('#F2EDE2', -1, -34, 2, 6, 1)), 100, 50) +
      line('#FF6B3D', 6, 'M86 50L97 61L117 35'),
  },
  'Anneau Rieur': {
    ground: '#5C1734',
    ink: '#F5C65B',
    font: 'DMSerifDisplay-Italic',
    // The stone's tip reaches y = 40, below the band's top, so it has to be painted after both
    // rings.
    art: () =>
      ring('#F0B545', 8, 100, 58, 27) +
      ring('#FBE0A0', 1.6, 100, 58, 28.5) +
      fill('#FFF3E0', 'M88 12H112L121 22L100 40L79 22Z') +
      fill('#F6C9B8', 'M79 22H121L100 40Z') +
      line('#5C1734', 1.2, 'M93 22L100 39L107 22') +
      mirror(dot('#F0B545', 91, 54, 2.6)) +
      line('#F0B545', 3.4, 'M88 62Q100 74 112 62'),
  },
};
