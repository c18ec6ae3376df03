import { around, box, dot, fill, line, mirror, oval, put, ring, round, times } from '../pen.ts';
import type { Mark } from './mark.ts';

const citrus = (peel: string, flesh: string) =>
  dot(peel, 0, 0, 25) +
  dot('#FFF6DC', 0, 0, 22) +
  around(8, fill(flesh, 'M-6-18.5Q0-21.5 6-18.5L.8-4H-.8Z'));

const grip = (colour: string, d: string, x: number, y: number) =>
  put(fill(colour, d) + dot('#00000033', 0, 0, 2.2), x, y);

const blob = 'M-12-9C-4-16 10-14 13-5C17 5 8 14-2 13C-13 12-19-2-12-9Z';
const pebble = 'M-8-6C0-11 10-7 10 1C10 8 0 10-6 7C-12 4-13-3-8-6Z';

/** Half the length of a groove in a round waffle, by its distance from the middle. */
const halfGroove = (distance: number) => round(Math.sqrt(600 - distance * distance));

export const sport: Record<string, Mark> = {
  'Galop & Gomme': {
    ground: '#D94B2B',
    ink: '#FFF3E2',
    font: 'Anton',
    art: () =>
      line('#FFF3E2', 21, 'M79 82C54 62 58 20 100 20S146 62 121 82') +
      [
        [70, 68],
        [66, 50],
        [72, 32],
      ]
        .map(([x = 0, y = 0]) => mirror(dot('#D94B2B', x, y, 2.8)))
        .join('') +
      line('#FFF3E2', 3.4, 'M8 30H38M20 44H46M4 58H40'),
  },
  'Cime Câline': {
    ground: '#FBC9A0',
    ink: '#27395C',
    font: 'Fraunces-Black',
    art: () =>
      dot('#F26B4E', 128, 34, 17) +
      fill('#8C9CC9', 'M-10 104L44 40L92 104ZM112 104L164 44L214 104Z') +
      fill('#27395C', 'M30 104L94 18C97 14 101 14 104 18L172 104Z') +
      fill(
        '#FFF8EE',
        'M94 18C97 14 101 14 104 18L121 40C116 44 112 36 107 42C102 48 98 38 92 43C87 47 83 40 77 41Z',
      ),
  },
  'Ballon Bavard': {
    ground: '#1DA15B',
    ink: '#FFFFFF',
    font: 'BagelFatOne',
    art: () =>
      times(5, (index) => box('#23AE65', index * 44 - 10, 0, 22, 100)) +
      fill('#FFFFFF', 'M100 8A40 40 0 1 1 82 83.7L60 95L66 74A40 40 0 0 1 100 8Z') +
      put(
        fill('#15302A', 'M0-14L13.3-4.3L8.2 11.3H-8.2L-13.3-4.3Z') +
          around(
            5,
            line('#15302A', 2.6, 'M0-14V-26') + fill('#15302A', 'M0-26L9-31L6-38.5H-6L-9-31Z'),
          ),
        100,
        48,
      ),
  },
  'Plouf Palmes': {
    ground: '#FFE3A8',
    ink: '#0B5A8A',
    font: 'Shrikhand',
    art: () =>
      mirror(
        put(
          fill('#F2542D', 'M-6 30L-15-26C-9-33-3-28 0-33C3-28 9-33 15-26L6 30Z') +
            line('#FFB59F', 2.4, 'M-7-20L-2 26M7-20L2 26'),
          86,
          42,
          1,
          -13,
        ),
      ) +
      fill(
        '#2C8FC7',
        'M0 64Q10 56 20 64T40 64T60 64T80 64T100 64T120 64T140 64T160 64T180 64T200 64V100H0Z',
      ) +
      fill(
        '#0B5A8A',
        'M-10 80Q0 72 10 80T30 80T50 80T70 80T90 80T110 80T130 80T150 80T170 80T190 80T210 80V100H-10Z',
      ),
  },
  'Pédale Douce Amère': {
    ground: '#2C5BA8',
    ink: '#FFF6DC',
    font: 'Shrikhand',
    art: () =>
      put(citrus('#F59A1C', '#FFB84D'), 68, 64) +
      put(citrus('#E4D22E', '#F4EB7A'), 132, 64) +
      line(
        '#FFF6DC',
        4.4,
        'M68 64L84 32H120L132 64M84 32L98 64L120 32M68 64H98M116 20H126L120 32M76 26H90',
      ),
  },
  'Guidon Gaufre': {
    ground: '#F8D8A2',
    ink: '#7A3B12',
    font: 'BagelFatOne',
    art: () =>
      line(
        '#7A3B12',
        7,
        'M58 40C50 40 46 46 48 52M142 40C150 40 154 46 152 52M58 40C76 40 82 24 100 24S124 40 142 40M100 24V50',
      ) +
      dot('#C77B2E', 100, 64, 29) +
      dot('#EBA74C', 100, 64, 25.5) +
      put(
        [-14, -4.7, 4.7, 14]
          .map((at) =>
            line(
              '#C77B2E',
              3,
              `M${at} ${-halfGroove(at)}V${halfGroove(at)}M${-halfGroove(at)} ${at}H${halfGroove(at)}`,
            ),
          )
          .join(''),
        100,
        64,
        1,
        45,
      ),
  },
  'Roue Libre & Rire': {
    ground: '#F5DF3D',
    ink: '#20203A',
    font: 'Anton',
    art: () =>
      fill('#20203A', 'M0 62L200 102H0Z') +
      put(
        around(12, line('#20203A', 1.6, 'M0 0V-30')) +
          ring('#20203A', 6, 0, 0, 33) +
          ring('#FF6B4A', 3, 0, 0, 28) +
          dot('#FF6B4A', 0, 0, 6),
        104,
        42,
      ) +
      line('#20203A', 3, 'M24 24H50M14 36H46M28 48H54'),
  },
  'Salle Tonus Tortue': {
    ground: '#F59C7A',
    ink: '#173F35',
    font: 'Anton',
    art: () =>
      line('#173F35', 8, 'M82 34C78 6 122 6 118 34') +
      line('#7DBE6B', 8, 'M128 66L142 60') +
      oval('#7DBE6B', 144, 58, 9, 7.5) +
      dot('#173F35', 147, 56, 1.6) +
      mirror(fill('#7DBE6B', 'M70 76H84V92H72C68 92 68 80 70 76Z')) +
      dot('#1F6B52', 100, 58, 34) +
      put(
        fill('#7DBE6B', 'M0-13L11.3-6.5V6.5L0 13L-11.3 6.5V-6.5Z') +
          around(6, line('#7DBE6B', 2.6, 'M0-17V-30')),
        100,
        58,
      ),
  },
  'Prise Bleue': {
    ground: '#E9E1D3',
    ink: '#1F55C9',
    font: 'Syne-ExtraBold',
    art: () =>
      times(40, (index) =>
        dot('#CFC4B1', 10 + (index % 10) * 20, 14 + Math.floor(index / 10) * 24, 1.1),
      ) +
      put(fill('#1F55C9', blob) + dot('#123A91', 0, 0, 1.6), 100, 50, 2.1, 20) +
      grip('#F2542D', pebble, 34, 26) +
      grip('#F2B632', blob, 160, 30) +
      grip('#2FA36F', pebble, 44, 74) +
      grip('#F28AB2', pebble, 172, 78) +
      grip('#F2B632', pebble, 70, 12) +
      grip('#2FA36F', pebble, 136, 90) +
      grip('#F28AB2', blob, 12, 56),
  },
  'Yoga Yourte': {
    ground: '#F4B9A2',
    ink: '#5B2A5E',
    font: 'PoiretOne',
    art: () =>
      dot('#F8D9A0', 100, 46, 44) +
      fill('#FFF5E6', 'M58 54L94 22H106L142 54Z') +
      box('#FFF5E6', 62, 54, 76, 36) +
      box('#5B2A5E', 58, 52, 84, 5, 2.5) +
      box('#D9583F', 62, 62, 76, 5) +
      fill('#5B2A5E', 'M91 90V70A9 9 0 0 1 109 70V90Z') +
      line('#5B2A5E', 2, 'M100 22V12M96 14L104 10') +
      line('#E8CDB8', 1.6, 'M97 24L76 51M103 24L124 51M100 24V51') +
      box('#5B2A5E', 30, 90, 140, 2.5, 1),
  },
};
