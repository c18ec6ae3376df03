import { box, circle, dot, createIcon, strokes } from './line';

const handles = 'M8.5 11V7.5a3.5 3.5 0 0 1 7 0V11';

const house = 'M4 10.5L12 4l8 6.5v7a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 4 17.5z';
const heart = 'M12 16.8l-2.7-2.6a1.8 1.8 0 0 1 2.7-2.4 1.8 1.8 0 0 1 2.7 2.4z';
export const homeIcon = strokes(house, 'M9.5 20v-5.5h5V20');
export const homeHeartIcon = strokes(house, heart);
export const homeFullHeartIcon = createIcon(
  `<path d="${house}"/><path fill="currentColor" d="${heart}"/>`,
);
export const heartIcon = strokes(
  'M12 20l-7.2-7a4.7 4.7 0 0 1 6.6-6.6l.6.6.6-.6a4.7 4.7 0 0 1 6.6 6.6z',
);
export const starIcon = strokes(
  'M12 3.5l2.6 5.3 5.9.9-4.3 4.1 1 5.8L12 16.9l-5.2 2.7 1-5.8L3.5 9.7l5.9-.9z',
);
export const sparkleIcon = strokes(
  'M12 3.5c.8 4.8 3.7 7.7 8.5 8.5-4.8.8-7.7 3.7-8.5 8.5-.8-4.8-3.7-7.7-8.5-8.5 4.8-.8 7.7-3.7 8.5-8.5z',
);
export const giftIcon = strokes(
  box(3.5, 8, 17, 4.5, 1.2),
  'M5 12.5v5A2.5 2.5 0 0 0 7.5 20h9a2.5 2.5 0 0 0 2.5-2.5v-5',
  'M12 8v12',
  'M12 8C9.5 8 7.3 7.3 7.3 5.5a2 2 0 0 1 2-2C11.2 3.5 12 6 12 8z',
  'M12 8c2.5 0 4.7-.7 4.7-2.5a2 2 0 0 0-2-2C12.8 3.5 12 6 12 8z',
);
export const bagIcon = strokes(
  'M5.5 8.5h13l.9 9.3a2.5 2.5 0 0 1-2.5 2.7H7.1a2.5 2.5 0 0 1-2.5-2.7z',
  handles,
);
export const storeIcon = strokes(
  'M4.8 4h14.4L21 9a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0z',
  'M4.8 12v5.5A2.5 2.5 0 0 0 7.3 20h9.4a2.5 2.5 0 0 0 2.5-2.5V12',
  'M10 20v-4h4v4',
);
export const cardIcon = strokes(box(2.5, 5, 19, 14), 'M2.5 10h19', 'M6.5 15h3');
export const contactlessIcon = strokes(
  'M7 9.3a5 5 0 0 1 0 5.4',
  'M11 7a9 9 0 0 1 0 10',
  'M15 4.5a13.5 13.5 0 0 1 0 15',
);
export const walletIcon = strokes(
  'M17.5 8V6.5A2.5 2.5 0 0 0 15 4H5.5a2 2 0 0 0 0 4h13a2.5 2.5 0 0 1 2.5 2.5v7a2.5 2.5 0 0 1-2.5 2.5H6a2.5 2.5 0 0 1-2.5-2.5V6',
  dot(16.7, 14),
);
export const coinIcon = strokes(
  circle(12, 12, 9),
  'M15.5 8.8a4.3 4.3 0 1 0 0 6.4',
  'M7.5 10.8h5',
  'M7.5 13.4h5',
);
export const coinsIcon = strokes(
  'M5 6.5c0-1.7 3.1-3 7-3s7 1.3 7 3-3.1 3-7 3-7-1.3-7-3z',
  'M5 6.5V12c0 1.7 3.1 3 7 3s7-1.3 7-3V6.5',
  'M5 12v5.5c0 1.7 3.1 3 7 3s7-1.3 7-3V12',
);
export const receiptIcon = strokes(
  'M5.5 3.5h13v17l-2.2-1.6-2.1 1.6-2.2-1.6-2.2 1.6-2.1-1.6-2.2 1.6z',
  'M9 8.5h6',
  'M9 12.5h6',
);
export const ticketIcon = strokes(
  'M5 5.5h14A2 2 0 0 1 21 7.5v2.3a2.3 2.3 0 0 0 0 4.4v2.3a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-2.3a2.3 2.3 0 0 0 0-4.4V7.5a2 2 0 0 1 2-2z',
  'M14.5 9v1',
  'M14.5 14v1',
);
export const tagIcon = strokes(
  'M11.5 3.5H6A2.5 2.5 0 0 0 3.5 6v5.5l8.3 8.3a2.5 2.5 0 0 0 3.5 0l4.5-4.5a2.5 2.5 0 0 0 0-3.5z',
  dot(8, 8),
);
export const cutleryIcon = strokes(
  'M7 3.5v17',
  'M4 3.5V8a3 3 0 0 0 6 0V3.5',
  'M17.5 20.5v-17c-2 .8-3.5 3.5-3.5 6.5 0 2.5 1 4 3.5 4',
);
export const calendarIcon = strokes(box(3.5, 5, 17, 15.5), 'M3.5 10h17', 'M8 3v4', 'M16 3v4');
export const clockIcon = strokes(circle(12, 12, 9), 'M12 7v5l3.2 2');
export const bellIcon = strokes(
  'M6 10a6 6 0 0 1 12 0c0 3.8.8 5.5 2 6.8H4c1.2-1.3 2-3 2-6.8z',
  'M10 20a2.3 2.3 0 0 0 4 0',
);
export const alarmIcon = strokes(
  circle(12, 13, 7.5),
  'M12 9v4l2.7 1.7',
  'M5.3 3.5L2.8 6',
  'M18.7 3.5L21.2 6',
);
export const userIcon = strokes(circle(12, 8, 4), 'M4.5 20.5c.6-4 3.5-6 7.5-6s6.9 2 7.5 6');
export const userGearIcon = strokes(
  circle(9.5, 7.8, 3.8),
  'M2.5 20c.6-3.8 3.2-5.6 7-5.6.6 0 1.2 0 1.7.1',
  circle(17.5, 17.3, 2.2),
  'M17.5 13.3v1.6',
  'M17.5 19.7v1.6',
  'M13.5 17.3h1.6',
  'M19.9 17.3h1.6',
);
export const ringsIcon = strokes(
  circle(8.5, 14.5, 5.5),
  circle(15.5, 14.5, 5.5),
  'M5.8 2.8h5.4L8.5 6.8z',
);
export const briefcaseIcon = strokes(
  box(3, 7.5, 18, 12.5),
  'M8.5 7.5V6A2 2 0 0 1 10.5 4h3a2 2 0 0 1 2 2v1.5',
  'M3 13h18',
);
export const bankIcon = strokes(
  'M3.5 9.5L12 4l8.5 5.5z',
  'M6 13v4',
  'M12 13v4',
  'M18 13v4',
  'M3.5 20.5h17',
);
export const shieldIcon = strokes(
  'M12 3l7.5 2.8V11c0 4.7-3 8.2-7.5 10-4.5-1.8-7.5-5.3-7.5-10V5.8z',
  'M8.8 11.9l2.3 2.3 4.2-4.4',
);
export const phoneIcon = strokes(
  'M5.5 3.5h2.7a1.5 1.5 0 0 1 1.5 1.2l.6 2.7a1.5 1.5 0 0 1-.8 1.7l-1.7.8a12 12 0 0 0 6.3 6.3l.8-1.7a1.5 1.5 0 0 1 1.7-.8l2.7.6a1.5 1.5 0 0 1 1.2 1.5v2.7a2 2 0 0 1-2 2C10.5 20.5 3.5 13.5 3.5 5.5a2 2 0 0 1 2-2z',
);
export const mobileIcon = strokes(box(6.5, 2.5, 11, 19), 'M11 18h2');
export const mailIcon = strokes(box(3, 5, 18, 14), 'M3.7 7.2L12 13l8.3-5.8');
export const chatIcon = strokes(
  'M5.5 4.5h13A2.5 2.5 0 0 1 21 7v8a2.5 2.5 0 0 1-2.5 2.5h-6L8 21v-3.5H5.5A2.5 2.5 0 0 1 3 15V7a2.5 2.5 0 0 1 2.5-2.5z',
  'M8 9.5h8',
  'M8 13h5',
);
export const pinIcon = strokes(
  'M12 21.3c4.7-4.5 7-8.2 7-11.3a7 7 0 0 0-14 0c0 3.1 2.3 6.8 7 11.3z',
  circle(12, 10, 2.5),
);
export const globeIcon = strokes(
  circle(12, 12, 9),
  'M3 12h18',
  'M12 3c2.5 2.6 3.8 5.6 3.8 9s-1.3 6.4-3.8 9c-2.5-2.6-3.8-5.6-3.8-9S9.5 5.6 12 3z',
);
export const offlineIcon = strokes(
  'M4 4l16 16',
  'M3 9.7a13 13 0 0 1 2-1.5',
  'M10.5 6.1A13 13 0 0 1 21 9.7',
  'M6.5 13.3a8 8 0 0 1 1.8-1.3',
  'M14.8 11.6a8 8 0 0 1 2.7 1.7',
  dot(12, 17.5),
);
export const fileIcon = strokes(
  'M13.5 3h-6A2.5 2.5 0 0 0 5 5.5v13A2.5 2.5 0 0 0 7.5 21h9a2.5 2.5 0 0 0 2.5-2.5v-10z',
  'M13.5 3v5.5H19',
  'M9 13h6',
  'M9 16.5h4',
);
export const imageIcon = strokes(
  box(3.5, 4, 17, 16),
  circle(8.7, 9.2, 1.2),
  'M4 17.3l4.7-4.3 3.6 3.2 3-2.7 4.7 4.2',
);
