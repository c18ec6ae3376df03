/*
 * Keeps a table of marks whose pictures are assembled as SVG strings from simple shapes, the
 * furthest back first. Two local pieces serve single entries: a function that spreads a row of
 * dots, and a leaf stored as a finished string and placed several times. Many details depend on
 * exact coordinates shared between shapes, such as a slice that must fit its gap or a square that
 * must cover a tile. Shapes sometimes run past the 200 by 100 picture so that its edge crops them.
 */
import { around, box, dot, fill, line, mirror, put, ring, times, words } from '../pen.ts';
import type { Mark } from './mark.ts';

/**
 * Spreads the dots from x = 79 to 121 whatever the count, dropping every second one by 3. Eight
 * dots are 6 apart, seven are 7 apart. The count must be at least 2, because a single dot divides
 * by zero and gets NaN as its x.
 */
const grains = (colour: string, y: number, count: number, r: number) =>
  times(count, (index) => dot(colour, 79 + index * (42 / (count - 1)), y + (index % 2) * 3, r));

/**
 * Centred on the origin so that each placement can turn and shrink it in place. The vein stops 2
 * units short of both tips.
 */
const basil = fill('#2F7D4A', 'M0-8C7-5 7 5 0 8C-7 5-7-5 0-8Z') + line('#BFE0B4', 0.9, 'M0-6V6');

export const food: Record<string, Mark> = {
  'Panier Malin Bleu': {
    ground: '#1D55C4',
    ink: '#FFFFFF',
    font: 'BagelFatOne',
    // The handle's ends at y = 44 lie behind the bag and its rim, so it must be drawn first. The
    // face uses the ground colour.
    art: () =>
      line('#FFC93C', 6, 'M70 44C70 2 130 2 130 44') +
      fill('#FFFFFF', 'M54 40H146L137 84C136 88 134 90 130 90H70C66 90 64 88 63 84Z') +
      box('#FFC93C', 50, 36, 100, 12, 6) +
      dot('#1D55C4', 84, 63, 4.6) +
      line('#1D55C4', 4.4, 'M109 64Q115 58 121 64M88 75Q100 85 112 75'),
  },
  'Grand Cabas': {
    ground: '#F7D046',
    ink: '#B81D24',
    font: 'Anton',
    // The bag goes down to y = 104, past the bottom edge, so that it looks cropped with no line of
    // ground beneath it.
    art: () =>
      line('#B81D24', 5, 'M76 34V22C76-2 124-2 124 22V34') +
      fill('#E2332F', 'M48 30H152L160 104H40Z') +
      words('GRAND\nCABAS', {
        font: 'Anton',
        size: 29,
        colour: '#FFF4D6',
        x: 100,
        y: 62,
        leading: 1.02,
      }),
  },
  'Verger Vert': {
    ground: '#D5E8B0',
    ink: '#1F5B34',
    font: 'Fraunces-Black',
    // The flesh repeats the skin's outline about 6 or 7 units further in, and that difference is
    // the visible rim. A change of shape must be made in both. Only one pip is written; mirror
    // gives its partner.
    art: () =>
      fill(
        '#2E7D46',
        'M100 18C112 18 113 32 117 42C121 51 132 56 132 70C132 84 118 92 100 92S68 84 68 70C68 56 79 51 83 42C87 32 88 18 100 18Z',
      ) +
      fill(
        '#FBF6DC',
        'M100 25C108 25 109 36 112 44C116 54 126 59 126 70C126 80 114 86 100 86S74 80 74 70C74 59 84 54 88 44C91 36 92 25 100 25Z',
      ) +
      mirror(put(fill('#5A3418', 'M0-6C4-2 4 5 0 6C-4 5-4-2 0-6Z'), 93, 68, 1, 14)) +
      line('#5A3418', 3.6, 'M100 20C100 14 102 10 106 7') +
      fill('#57A653', 'M104 14C110 4 122 4 128 8C122 17 112 19 104 14Z'),
  },
  'Vrac & Vrai': {
    ground: '#F3C9A8',
    ink: '#7A2E12',
    font: 'Shrikhand',
    art: () =>
      box('#FFF8EC', 72, 22, 56, 70, 10) +
      box('#2C5F5D', 76, 10, 48, 13, 3) +
      box('#D98A2B', 76, 72, 48, 16, 5) +
      box('#7A2E12', 76, 54, 48, 18) +
      box('#E9C46A', 76, 40, 48, 14) +
      grains('#F3B765', 77, 8, 1.9) +
      grains('#B8623A', 60, 7, 2.4) +
      grains('#FFF1C9', 44.5, 9, 1.5),
  },
  'Choco Lubie': {
    ground: '#4B2114',
    ink: '#FFC2D1',
    font: 'Shrikhand',
    // The pink square has to cover one tile exactly. Index 17 is column 3 of row 2, whose corner
    // is (84, 34), and the inset of 1.5 gives the 85.5 and 35.5 used here.
    art: () =>
      times(35, (index) => {
        // Seven columns by five rows on a step of 32, started at negative offsets so that the
        // outer tiles are cut by the picture's edges.
        const [x, y] = [(index % 7) * 32 - 12, Math.floor(index / 7) * 32 - 30];
        return (
          box('#733A26', x + 1.5, y + 1.5, 29, 29, 3) + box('#58281A', x + 6, y + 6, 20, 20, 2)
        );
      }) +
      box('#FF9DB5', 85.5, 35.5, 29, 29, 3) +
      put(
        fill('#C2183F', 'M0 9C-14-1-9-10-4-9C-1-8 0-5 0-4C0-5 1-8 4-9C9-10 14-1 0 9Z'),
        100,
        50.5,
      ),
  },
  'Thé Zéphyr': {
    ground: '#E7EFD6',
    ink: '#23513A',
    font: 'PoiretOne',
    art: () =>
      fill('#2F7A50', 'M100 90C76 76 78 34 100 10C122 34 124 76 100 90Z') +
      mirror(fill('#7DB46C', 'M98 90C70 92 56 72 54 44C80 48 96 66 98 90Z')) +
      line('#E7EFD6', 2.4, 'M100 26V88') +
      line(
        '#E0A43A',
        3.2,
        'M16 30H44C54 30 54 18 45 19M10 40H36M164 66H188M156 76H176C186 76 186 87 177 86',
      ),
  },
  'Cave Papillon': {
    ground: '#F4DCD9',
    ink: '#5E1230',
    font: 'DMSerifDisplay-Italic',
    // The bottle comes after the wings and hides the seam between them. Its label is exactly as
    // wide as the body, 91 to 109, and shares the ground colour with the wing spots.
    art: () =>
      mirror(
        fill('#8E1D45', 'M96 44C92 18 66 6 54 16C46 26 62 48 96 50Z') +
          fill('#D8577A', 'M96 54C72 52 58 66 66 80C76 90 94 78 96 56Z') +
          dot('#F4DCD9', 68, 26, 4.5) +
          dot('#F4DCD9', 77, 72, 3.5),
      ) +
      fill(
        '#2C0A18',
        'M96.5 20H103.5V38C108 41 109 44 109 48V84C109 87 108 88 106 88H94C92 88 91 87 91 84V48C91 44 92 41 96.5 38Z',
      ) +
      box('#F0B94B', 96, 14, 8, 9, 1.5) +
      box('#F4DCD9', 91, 56, 18, 16),
  },
  'Moulin Mimosa': {
    ground: '#FFF1CC',
    ink: '#6B3B10',
    font: 'Fraunces-Black',
    // The index picks both colour and size: remainder 0 gives the darker dot with radius 6, while
    // 1 and 2 give 7.6 and 9.2. One upright sail is repeated four times, then the set is tilted by
    // 22 together with its hub.
    art: () =>
      (
        [
          [22, 20],
          [44, 62],
          [16, 82],
          [58, 14],
          [150, 18],
          [176, 44],
          [160, 80],
          [186, 88],
          [188, 10],
          [30, 46],
        ] as const
      )
        .map(([x, y], index) => dot(index % 3 ? '#F9C22B' : '#F2A516', x, y, 6 + (index % 3) * 1.6))
        .join('') +
      fill('#B4632A', 'M88 50H112L120 104H80Z') +
      box('#FFF1CC', 95, 78, 10, 30, 5) +
      put(
        around(
          4,
          fill('#6B3B10', 'M-2 0H2V-42H-2Z') +
            fill('#E58E2F', 'M2-10H14V-40H2Z') +
            line('#FFF1CC', 1.4, 'M2-20H14M2-30H14'),
        ) + dot('#6B3B10', 0, 0, 5),
        100,
        48,
        1,
        22,
      ),
  },
  'La Tomme Ronde': {
    ground: '#28406B',
    ink: '#FBD772',
    font: 'Fraunces-Black',
    // The slice is the piece missing from the wheel. Its corner (37, -17.5) added to the wheel's
    // centre (96, 54) gives (133, 36.5), where the wheel's arc begins. It is placed at 108 instead
    // of 96, so it stands 12 units out. The arc flags differ because the wheel takes the long way
    // round and the slice the short way.
    art: () =>
      fill('#C98A2E', 'M96 54L133 36.5A41 41 0 1 0 133 71.5Z') +
      fill('#FBD772', 'M96 54L126.5 39.5A34 34 0 1 0 126.5 68.5Z') +
      [
        [74, 40, 4.5],
        [86, 68, 5.5],
        [66, 60, 3],
        [92, 36, 3],
      ]
        .map(([x = 0, y = 0, r = 0]) => dot('#E9B043', x, y, r))
        .join('') +
      put(
        fill('#C98A2E', 'M0 0L37-17.5A41 41 0 0 1 37 17.5Z') +
          fill('#FBD772', 'M0 0L30.5-14.5A34 34 0 0 1 30.5 14.5Z') +
          dot('#E9B043', 22, 2, 3.4),
        108,
        54,
      ),
  },
  'Grain de Tasse': {
    ground: '#E4572E',
    ink: '#FFF3E4',
    font: 'Syne-ExtraBold',
    // The handle starts 26 units from the centre, and the coffee's radius of 27 hides that inner
    // end, so the coffee must follow it. The shapes share the centre (96, 50) and have to move
    // together.
    art: () =>
      dot('#FFF3E4', 96, 50, 41) +
      ring('#F0D6BE', 2, 96, 50, 34) +
      put(box('#FFF3E4', 26, -5.5, 26, 11, 5.5), 96, 50, 1, -35) +
      dot('#4A2314', 96, 50, 27) +
      line('#C98A5B', 4.6, 'M105 27C88 36 108 52 96 60C91 64 88 68 88 73'),
  },
  'Nouille Bleue': {
    ground: '#F6EEDD',
    ink: '#1F4FD8',
    font: 'BagelFatOne',
    // The bowl is painted over the chopsticks' lower ends. In the noodles and the wave, S and T
    // reflect the previous control point, so changing one bend alters those after it.
    art: () =>
      line('#E8502F', 3.6, 'M112 44L150 6M120 46L160 14') +
      line(
        '#1F4FD8',
        5.4,
        'M62 46C62 30 76 30 76 42S90 54 90 40S104 28 104 42S118 54 118 42S136 32 138 46',
      ) +
      fill('#1F4FD8', 'M52 50H148C148 74 132 86 118 88V93H82V88C68 86 52 74 52 50Z') +
      line('#F6EEDD', 3, 'M64 62Q70 56 76 62T88 62T100 62T112 62T124 62T136 62'),
  },
  'Table Bancale': {
    ground: '#2F5D50',
    ink: '#FBEFD9',
    font: 'Shrikhand',
    // Twelve columns of 7 make the cloth's width of 84, and four rows make its 28. Odd columns
    // colour rows 0 and 2, even ones rows 1 and 3, which gives the checks. Only the table and vase
    // tilt; the floor and the wedge under the short leg stay level because they are outside put.
    art: () =>
      put(
        line('#FBEFD9', 4.6, 'M-28 16L-34 48M28 16L33 40') +
          box('#FBEFD9', -42, -8, 84, 28, 2) +
          times(
            12,
            (index) =>
              box('#D63B2F', -42 + index * 7, index % 2 ? -8 : -1, 7, 7) +
              box('#D63B2F', -42 + index * 7, index % 2 ? 6 : 13, 7, 7),
          ) +
          fill('#F2B53A', 'M12-32H28C28-19 25-16 22-15.5V-8H18V-15.5C15-16 12-19 12-32Z'),
        100,
        44,
        1,
        7,
      ) +
      box('#F2B53A', 120, 88, 22, 5, 1) +
      box('#FBEFD9', 40, 93, 120, 2.5, 1),
  },
  'Pizza Pelote': {
    ground: '#F9C846',
    ink: '#A52A1A',
    font: 'BagelFatOne',
    // The loose strand starts about 37 units from the pizza's centre, under the crust's radius of
    // 41, so it seems to unwind from the edge. It leaves the picture at x = 206. The crust, sauce
    // and cheese must shrink in that order to leave rings.
    art: () =>
      line('#C8742B', 4, 'M122 80C150 96 168 70 188 84C194 88 200 88 206 84') +
      dot('#C8742B', 100, 50, 41) +
      dot('#E2452C', 100, 50, 35) +
      dot('#FFE7A8', 100, 50, 32) +
      [
        [84, 36],
        [116, 42],
        [92, 66],
        [116, 68],
        [102, 24],
      ]
        .map(([x = 0, y = 0]) => dot('#C9301F', x, y, 6.4) + dot('#E8583F', x - 1.5, y - 1.5, 2))
        .join('') +
      put(basil, 100, 48, 1, 30) +
      put(basil, 76, 54, 0.9, -40) +
      put(basil, 126, 56, 0.8, 70) +
      put(basil, 104, 78, 0.8, 100),
  },
  'Le Radis Joyeux': {
    ground: '#BFE3C8',
    ink: '#A3134F',
    font: 'BagelFatOne',
    // The leaves come first so that the root covers their bases. The pale tip reuses the root's
    // last points, (96, 86), (100, 97) and (104, 86), so reshaping the root means editing both
    // paths.
    art: () =>
      mirror(fill('#2C8A4B', 'M100 32C84 30 72 20 74 6C88 4 100 14 100 32Z')) +
      fill('#46AD5F', 'M100 34C90 24 92 8 100 0C108 8 110 24 100 34Z') +
      fill(
        '#E02466',
        'M100 30C122 26 134 40 132 54C130 70 112 76 104 86L100 97L96 86C88 76 70 70 68 54C66 40 78 26 100 30Z',
      ) +
      fill(
        '#FFF2F4',
        'M86 73C92 78 95 82 96 86L100 97L104 86C105 82 108 78 114 73C106 77 94 77 86 73Z',
      ) +
      mirror(dot('#5A0A2C', 88, 50, 3)) +
      line('#5A0A2C', 3, 'M92 58Q100 66 108 58'),
  },
};
