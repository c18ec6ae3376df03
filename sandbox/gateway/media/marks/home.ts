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
  times,
  words,
} from '../pen.ts';
import type { Mark } from './mark.ts';

/** Linen folded in two, seen from its side. */
const folded = (colour: string, edge: string, y: number, [left, right]: [number, number]) =>
  line(colour, 8.6, `M${left} ${y}H${right}A4.5 4.5 0 0 1 ${right} ${y + 9}H${left + 4}`) +
  line(edge, 1.3, `M${left - 2} ${y + 4.5}H${right - 1}`);

const chair = (colour: string) =>
  line(colour, 7, 'M58 14V86M58 54H88V86') + line(colour, 4, 'M58 26H66M58 37H66');

const nail = (x: number) =>
  fill('#2A1E3F', `M${x - 8} 22H${x + 8}V28H${x + 3}V74H${x - 3}V28H${x - 8}Z`);

const pan = (rim: string, inside: string, r: number, turn: number) =>
  put(
    box(rim, r - 4, -4.5, 62, 9, 4.5) + dot(rim, 0, 0, r) + dot(inside, 0, 0, r - 3.5),
    100,
    50,
    1,
    turn,
  );

export const home: Record<string, Mark> = {
  'Casa Coton': {
    ground: '#C75B39',
    ink: '#FFF2E0',
    font: 'DMSerifDisplay-Italic',
    art: () =>
      folded('#FFF2E0', '#D8A98A', 18, [70, 128]) +
      folded('#F4B860', '#C98324', 37, [64, 132]) +
      folded('#8DB8AA', '#4F7F71', 56, [68, 130]) +
      folded('#FFF2E0', '#D8A98A', 75, [62, 134]),
  },
  'Lampion Loup': {
    ground: '#241A47',
    ink: '#FFC65C',
    font: 'Shrikhand',
    art: () =>
      line('#FFC65C', 2, 'M100 0V16') +
      mirror(fill('#E2612B', 'M68 40L66 8L92 24Z')) +
      oval('#F58A32', 100, 52, 38, 34) +
      oval('#FFB347', 100, 52, 24, 34) +
      oval('#FFD37A', 100, 52, 9, 34) +
      box('#4A2C7A', 84, 15, 32, 6, 2) +
      box('#4A2C7A', 84, 83, 32, 6, 2) +
      line('#FFC65C', 2, 'M92 89V98M100 89V100M108 89V98') +
      mirror(fill('#241A47', 'M76 46L92 53C86 58 78 56 76 46Z')) +
      fill('#241A47', 'M93 66H107L100 74Z'),
  },
  'Tapis Tapi': {
    ground: '#F3E3C8',
    ink: '#7C2230',
    font: 'Fraunces-Black',
    art: () =>
      times(19, (index) => line('#7C2230', 1.6, `M10 ${5 + index * 5}H190`)) +
      box('#B8322F', 20, 4, 160, 92) +
      box('#1F3F5B', 27, 11, 146, 78) +
      times(5, (index) => {
        const x = 41.5 + index * 29.25;
        return (
          fill(index % 2 ? '#E9A23B' : '#F3E3C8', `M${x} 14L${x + 13} 50L${x} 86L${x - 13} 50Z`) +
          fill(index % 2 ? '#1F3F5B' : '#B8322F', `M${x} 30L${x + 7} 50L${x} 70L${x - 7} 50Z`) +
          fill('#F3E3C8', `M${x} 43L${x + 2.5} 50L${x} 57L${x - 2.5} 50Z`)
        );
      }) +
      times(4, (index) =>
        fill('#E9A23B', `M${50 + index * 29.25} 11l6 10 6-10zM${50 + index * 29.25} 89l6-10 6 10z`),
      ),
  },
  'Meuble Ami': {
    ground: '#BAD9E8',
    ink: '#1D3557',
    font: 'Unbounded-ExtraBold',
    art: () =>
      chair('#E4572E') +
      `<g transform="matrix(-1 0 0 1 200 0)">${chair('#1D3557')}</g>` +
      put(
        fill('#E4572E', 'M0 8C-12 0-8-8-3.5-7C-1-6.5 0-4 0-3C0-4 1-6.5 3.5-7C8-8 12 0 0 8Z'),
        100,
        34,
      ) +
      line('#1D3557', 2.5, 'M44 93H156'),
  },
  'Clou Malicieux': {
    ground: '#F6683E',
    ink: '#2A1E3F',
    font: 'Anton',
    art: () =>
      [8, 38, 68, 136, 166, 196].map(nail).join('') +
      line('#2A1E3F', 6, 'M100 74V58C100 46 114 46 114 36C114 28 108 26 102 26') +
      line('#2A1E3F', 6, 'M103 18L99 34') +
      box('#FFD9A8', 0, 70, 200, 30),
  },
  Peinturlure: {
    ground: '#FFF6E8',
    ink: '#1E2B6B',
    font: 'BagelFatOne',
    art: () =>
      [
        '#1E2B6B',
        '#E23E57',
        '#F7A428',
        '#2CA58D',
        '#F27BAE',
        '#3D7BE0',
        '#F7D046',
        '#E23E57',
        '#2CA58D',
        '#1E2B6B',
        '#F7A428',
      ]
        .map((colour, index) =>
          box(
            colour,
            index * 18.5 - 2,
            -20,
            18.7,
            [58, 88, 70, 104, 78, 96, 112, 84, 64, 92, 60][index] ?? 60,
            9.3,
          ),
        )
        .join(''),
  },
  'Vis à Vis à Vis': {
    ground: '#F8C91C',
    ink: '#1F1F1F',
    font: 'Syne-ExtraBold',
    art: () =>
      words('Vis à\nVis à\nVis', {
        font: 'Syne-ExtraBold',
        size: 23,
        colour: '#1F1F1F',
        x: 58,
        y: 34,
        align: 'left',
        leading: 0.98,
      }) +
      dot('#1F1F1F', 129, 72, 7.6) +
      line('#F8C91C', 2.4, 'M125.5 75.3L132.5 68.7'),
  },
  'Rabot Rapide': {
    ground: '#35524A',
    ink: '#F5D8A8',
    font: 'Anton',
    art: () =>
      box('#C98747', 0, 70, 200, 40) +
      line('#A96A31', 1.6, 'M0 80H60C80 80 90 86 110 86H200M0 92H90') +
      line('#F5D8A8', 9, 'M156 70H118C84 70 70 52 80 36C90 20 116 22 120 40C123 54 104 60 99 48') +
      line('#D9A869', 1.4, 'M156 70H118C84 70 70 52 80 36C90 20 116 22 120 40C123 54 104 60 99 48'),
  },
  'Jardin Pataud': {
    ground: '#F7C8B4',
    ink: '#1F5B3C',
    font: 'BagelFatOne',
    art: () =>
      mirror(
        fill('#2E8B57', 'M98 54C84 50 62 42 60 20C82 20 98 34 98 54Z') +
          fill('#46A86C', 'M98 52C90 38 86 20 94 6C102 18 104 38 98 52Z'),
      ) +
      line('#F7C8B4', 1.6, 'M98 52C86 42 76 34 68 27M102 52C114 42 124 34 132 27') +
      fill('#D4552E', 'M74 52H126L120 84H80Z') +
      box('#E87246', 70, 48, 60, 10, 3) +
      line('#1F3B2D', 5, 'M90 84V92H82M110 84V92H118'),
  },
  'Graine de Rien': {
    ground: '#F4E4BC',
    ink: '#5A3A1E',
    font: 'PoiretOne',
    art: () =>
      box('#7A4E2A', 0, 62, 200, 40) +
      line('#3E8E52', 3, 'M100 74V44') +
      fill(
        '#57A653',
        'M100 48C88 48 82 40 82 32C94 32 100 38 100 48ZM100 44C100 34 108 28 118 29C118 38 111 44 100 44Z',
      ) +
      oval('#F4E4BC', 100, 76, 5, 6.5) +
      [
        [20, 80],
        [46, 72],
        [64, 90],
        [140, 84],
        [166, 72],
        [184, 90],
      ]
        .map(([x = 0, y = 0]) => dot('#93633A', x, y, 2))
        .join(''),
  },
  'Arrosoir d’Or': {
    ground: '#1F5B45',
    ink: '#F8C549',
    font: 'DMSerifDisplay-Italic',
    art: () =>
      line('#D99A24', 5.5, 'M112 44C112 22 148 26 144 54C143 64 138 70 130 72') +
      fill('#F8C549', 'M84 42H130L134 86H80Z') +
      box('#D99A24', 82, 40, 50, 6, 2) +
      fill('#F8C549', 'M84 78L84 62L64 32L56 36Z') +
      fill('#D99A24', 'M49 37L69 25L72 30L52 42Z') +
      [
        [46, 48],
        [38, 58],
        [52, 60],
        [44, 72],
        [32, 78],
      ]
        .map(([x = 0, y = 0]) =>
          put(fill('#9BE0E8', 'M0-4C2-1 3 0 3 2A3 3 0 0 1-3 2C-3 0-2-1 0-4Z'), x, y),
        )
        .join(''),
  },
  'Fleuriste Futé': {
    ground: '#FFD7DC',
    ink: '#8B1E4B',
    font: 'Shrikhand',
    art: () =>
      line('#3B8C5A', 2.6, 'M100 60V24M88 60L80 34M112 60L120 34') +
      put(around(8, oval('#F25C78', 0, -8, 3.4, 7)) + dot('#FFD968', 0, 0, 4.5), 100, 21) +
      put(around(6, oval('#F59A23', 0, -7, 4.4, 6.5)) + dot('#8B1E4B', 0, 0, 4), 76, 32) +
      put(around(6, oval('#7A5BD0', 0, -7, 4.4, 6.5)) + dot('#FFD968', 0, 0, 4), 124, 32) +
      mirror(fill('#3B8C5A', 'M92 54C78 56 70 50 68 44C80 42 90 46 92 54Z')) +
      fill('#FFF7EE', 'M68 46L100 58L132 46L106 94H94Z') +
      fill('#F1DCC8', 'M100 58L132 46L106 94H100Z') +
      mirror(fill('#8B1E4B', 'M100 77C94 70 86 70 86 77S94 84 100 77ZM99 77L92 90L97 89L100 80Z')),
  },
  'Casserole & Co': {
    ground: '#E8EDE9',
    ink: '#B4402A',
    font: 'Syne-ExtraBold',
    art: () =>
      pan('#B4402A', '#F0C9A4', 43, -24) +
      pan('#1F4E5F', '#A8CCD1', 31, 200) +
      pan('#E9A23B', '#FFF1D0', 19, 62),
  },
  'Électro Tendre': {
    ground: '#FF8A6B',
    ink: '#3B1145',
    font: 'Unbounded-ExtraBold',
    art: () =>
      line(
        '#3B1145',
        6,
        'M0 78H62C84 78 100 84 100 84C60 58 62 22 82 22C94 22 100 34 100 38C100 34 106 22 118 22C138 22 140 58 100 84',
      ) +
      line('#3B1145', 6, 'M100 84C112 80 126 78 138 78') +
      fill('#FFF3E0', 'M138 68H152A10 10 0 0 1 152 88H138Z') +
      line('#FFF3E0', 4, 'M160 73H170M160 83H170'),
  },
  'Fourchette Fée': {
    ground: '#5A3E9E',
    ink: '#FFE08A',
    font: 'DMSerifDisplay-Italic',
    art: () =>
      put(
        fill(
          '#FFE08A',
          'M-13-30V-12C-13-4-8 0-3.5 1V44C-3.5 49 3.5 49 3.5 44V1C8 0 13-4 13-12V-30C13-34 8-34 8-30V-14H2.5V-31C2.5-35-2.5-35-2.5-31V-14H-8V-30C-8-34-13-34-13-30Z',
        ),
        96,
        54,
        1,
        18,
      ) +
      put(star('#FFFFFF', 5, 11, 4.6), 118, 14, 1, 12) +
      put(star('#FF9EC4', 4, 7, 2), 74, 26) +
      put(star('#FF9EC4', 4, 5, 1.5), 136, 34) +
      put(star('#FFFFFF', 4, 4, 1.2), 66, 52) +
      ring('#FF9EC4', 1.5, 134, 56, 2.5),
  },
};
