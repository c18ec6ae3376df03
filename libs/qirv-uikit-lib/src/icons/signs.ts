import { box, circle, dot, createIcon, strokes } from './line';

const ring = circle(12, 12, 9);

export const checkIcon = strokes('M5 12.5l4.7 4.7L19 7.5');
export const checkCircleIcon = strokes(ring, 'M8 12.3l2.8 2.8L16 9.5');
export const crossIcon = strokes('M6 6l12 12', 'M18 6L6 18');
export const crossCircleIcon = strokes(ring, 'M9 9l6 6', 'M15 9l-6 6');
export const plusIcon = strokes('M12 5v14', 'M5 12h14');
export const plusCircleIcon = strokes(ring, 'M12 8v8', 'M8 12h8');
export const minusIcon = strokes('M5 12h14');
export const infoIcon = strokes(ring, 'M12 11.2v5', dot(12, 7.8));
export const questionIcon = strokes(
  ring,
  'M9.5 9.4a2.6 2.6 0 1 1 3.8 2.4c-.9.5-1.3 1-1.3 1.9',
  dot(12, 16.8),
);
export const exclamationIcon = strokes(ring, 'M12 7.6v5.2', dot(12, 16.3));
export const warningIcon = strokes(
  'M10.3 4.5L2.8 17.2a2 2 0 0 0 1.7 3h15a2 2 0 0 0 1.7-3L13.7 4.5a2 2 0 0 0-3.4 0z',
  'M12 9.5v3.8',
  dot(12, 16.7),
);
export const percentIcon = strokes('M18 6L6 18', circle(7.5, 7.5, 2.5), circle(16.5, 16.5, 2.5));
export const euroIcon = strokes('M18.5 6.3a7.5 7.5 0 1 0 0 11.4', 'M4 10.3h10', 'M4 13.7h10');
export const menuIcon = strokes('M4 6.5h16', 'M4 12h16', 'M4 17.5h16');
export const dotsIcon = createIcon(
  [5, 12, 19]
    .map((x) => `<circle cx="${x}" cy="12" r="1.7" fill="currentColor" stroke="none"/>`)
    .join(''),
);
export const squaresIcon = strokes(
  box(4, 4, 6.5, 6.5, 1.5),
  box(13.5, 4, 6.5, 6.5, 1.5),
  box(4, 13.5, 6.5, 6.5, 1.5),
  box(13.5, 13.5, 6.5, 6.5, 1.5),
);
