import { box, circle, strokes } from './line';

export const searchIcon = strokes(circle(10.5, 10.5, 6.5), 'M15.3 15.3L20.5 20.5');
export const slidersIcon = strokes(
  'M3.5 8h8',
  circle(14, 8, 2.5),
  'M16.5 8h4',
  'M3.5 16h4',
  circle(10, 16, 2.5),
  'M12.5 16h8',
);
export const pencilIcon = strokes(
  'M4 20l1-4.5L15.8 4.7a2.1 2.1 0 0 1 3 0l.5.5a2.1 2.1 0 0 1 0 3L8.5 19z',
  'M13.5 7l3.5 3.5',
);
export const binIcon = strokes(
  'M4 7h16',
  'M9 7V5.5A1.5 1.5 0 0 1 10.5 4h3A1.5 1.5 0 0 1 15 5.5V7',
  'M6 7l.8 11.2a2 2 0 0 0 2 1.8h6.4a2 2 0 0 0 2-1.8L18 7',
  'M10 11.5v4.5',
  'M14 11.5v4.5',
);
export const copyIcon = strokes(
  box(9, 9, 11.5, 11.5),
  'M15 9V6a2.5 2.5 0 0 0-2.5-2.5H6A2.5 2.5 0 0 0 3.5 6v6.5A2.5 2.5 0 0 0 6 15h3',
);
export const shareIcon = strokes(
  'M12 15V3.5',
  'M8 7.5l4-4 4 4',
  'M5 12v6a2.5 2.5 0 0 0 2.5 2.5h9A2.5 2.5 0 0 0 19 18v-6',
);
export const sendIcon = strokes('M20.5 3.5L14.3 20.5 10.2 13.8 3.5 9.7z', 'M20.5 3.5L10.2 13.8');
export const externalLinkIcon = strokes(
  'M14 4h6v6',
  'M20 4l-9 9',
  'M18 14v3.5a2.5 2.5 0 0 1-2.5 2.5h-9A2.5 2.5 0 0 1 4 17.5v-9A2.5 2.5 0 0 1 6.5 6H10',
);
export const downloadIcon = strokes('M12 4v11', 'M7 10.5l5 5 5-5', 'M4.5 20h15');
export const uploadIcon = strokes('M12 15.5v-11', 'M7 9l5-5 5 5', 'M4.5 20h15');
const archiveBox = [
  'M5 8.5v9A2.5 2.5 0 0 0 7.5 20h9a2.5 2.5 0 0 0 2.5-2.5v-9',
  box(3, 4, 18, 4.5, 1.2),
];
export const archiveIcon = strokes(...archiveBox, 'M12 11.5v5', 'M9.5 14.3L12 16.8l2.5-2.5');
export const archiveBoxIcon = strokes(...archiveBox, 'M10 12h4');
export const unarchiveIcon = strokes(...archiveBox, 'M12 17v-5', 'M9.5 14.2L12 11.7l2.5 2.5');
export const backspaceIcon = strokes(
  'M9.3 5.5H18.5A2.5 2.5 0 0 1 21 8v8a2.5 2.5 0 0 1-2.5 2.5H9.3L3 12z',
  'M11.5 9.5l5 5',
  'M16.5 9.5l-5 5',
);
export const eyeIcon = strokes(
  'M2.5 12C4.5 8 8 5.5 12 5.5S19.5 8 21.5 12C19.5 16 16 18.5 12 18.5S4.5 16 2.5 12z',
  circle(12, 12, 2.8),
);
export const eyeOffIcon = strokes(
  'M4 4l16 16',
  'M10 5.7a9.5 9.5 0 0 1 2-.2c4 0 7.5 2.5 9.5 6.5a14.5 14.5 0 0 1-2.4 3.4',
  'M6.5 7.4A14 14 0 0 0 2.5 12c2 4 5.5 6.5 9.5 6.5a9.8 9.8 0 0 0 4.5-1.1',
  'M10 10.1a2.8 2.8 0 0 0 3.9 3.9',
);
export const lockIcon = strokes(
  box(4.5, 10.5, 15, 10),
  'M8 10.5V7.5a4 4 0 0 1 8 0v3',
  'M12 14.5v2',
);
export const unlockIcon = strokes(
  box(4.5, 10.5, 15, 10),
  'M8 10.5V7.5a4 4 0 0 1 7.7-1.5',
  'M12 14.5v2',
);
export const logoutIcon = strokes(
  'M13.5 4H7.5A2.5 2.5 0 0 0 5 6.5v11A2.5 2.5 0 0 0 7.5 20h6',
  'M10.5 12H21',
  'M17.5 8.5L21 12l-3.5 3.5',
);
export const cameraIcon = strokes(
  'M5.5 7.5h2L9 5h6l1.5 2.5h2A2.5 2.5 0 0 1 21 10v7a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 17v-7a2.5 2.5 0 0 1 2.5-2.5z',
  circle(12, 13.3, 3.3),
);
export const faceIcon = strokes(
  'M4 8V6.5A2.5 2.5 0 0 1 6.5 4H8',
  'M16 4h1.5A2.5 2.5 0 0 1 20 6.5V8',
  'M20 16v1.5a2.5 2.5 0 0 1-2.5 2.5H16',
  'M8 20H6.5A2.5 2.5 0 0 1 4 17.5V16',
  'M9 9.5v1',
  'M15 9.5v1',
  'M9 14.5a4.5 4.5 0 0 0 6 0',
);
export const barcodeIcon = strokes('M4 6v12', 'M8 6v12', 'M12 6v12', 'M16 6v12', 'M20 6v12');
