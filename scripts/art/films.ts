import { circle, place, scale } from './draw.ts';
import { Film, type Ease } from './film.ts';
import { emblem } from './things/index.ts';

const POPPY = '#E84545';

function tivraSpinner(): Film {
  const turnover: Ease = [0.76, 0, 0.24, 1];
  return new Film({ name: 'tivraSpinner', width: 1080, height: 1080, frames: 48, version: '4.8.0' }).draw(
    scale(emblem({ fill: POPPY, line: 0 }), 165),
    {
      name: 'emblem',
      at: [540, 540],
      turn: [
        [0, 0, turnover],
        [33, 180],
      ],
    },
  );
}

function loadingDots(): Film {
  const film = new Film({ name: 'loadingDots', width: 1920, height: 1080, frames: 81, rate: 60 });
  [0, 9, 17, 25].forEach((start, index) => {
    const x = 782 + 120 * index;
    film.draw(circle(0, 0, 60, { fill: '#333333', line: 0 }), {
      name: `dot ${index + 1}`,
      hidden: index === 3,
      at: [[start, [x, 540]], [start + 14, [x, 500]], [start + 30, [x, 540]]],
      size: [[start, 0.5], [start + 14, 0.75], [start + 30, 0.5]],
      opacity: [[start, 0.25], [start + 14, 1], [start + 30, 0.25]],
    });
  });
  return film;
}

function simple(name: string, width: number, height: number, frames: number): Film {
  return new Film({ name, width, height, frames }).draw(
    place(emblem({ fill: POPPY }), 0, 0, Math.min(width, height) * 0.3),
    {
      name: 'emblem',
      at: [width / 2, height / 2],
      size: [[0, 0.9], [frames / 2, 1], [frames, 0.9]],
    },
  );
}

export const films: Film[] = [
  tivraSpinner(),
  simple('purchaseIcon', 400, 400, 73),
  simple('onBoardingFr', 1080, 2338, 480),
  simple('onBoardingEn', 1080, 2338, 480),
  simple('notificationsModalFr', 1080, 1080, 120),
  simple('notificationsModalEn', 1080, 1080, 120),
  simple('error', 400, 400, 90),
  simple('plot', 400, 400, 90),
  simple('connection', 400, 400, 90),
  loadingDots(),
  simple('highFive', 400, 400, 90),
  simple('multiCarouselCaddie', 256, 256, 90),
  simple('multiCarouselDialog', 256, 256, 90),
  simple('multiCarouselNoContact', 256, 256, 90),
  simple('foodCarouselCardReader', 256, 256, 90),
  simple('foodCarouselNoContact', 256, 256, 90),
  simple('foodCarousel25Euros', 256, 256, 90),
  simple('foodStepManCard', 780, 700, 120),
  simple('foodStepCodePin', 780, 700, 120),
  simple('foodStepDistributorCard', 780, 700, 120),
];
