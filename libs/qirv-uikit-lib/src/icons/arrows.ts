import { strokes } from './line';

export const arrowLeftIcon = strokes('M19 12H5', 'M11 6l-6 6 6 6');
export const arrowRightIcon = strokes('M5 12h14', 'M13 6l6 6-6 6');
export const arrowUpIcon = strokes('M12 19V5', 'M6 11l6-6 6 6');
export const arrowDownIcon = strokes('M12 5v14', 'M6 13l6 6 6-6');
export const arrowUpRightIcon = strokes('M7 17L17 7', 'M8.5 7H17v8.5');
export const chevronLeftIcon = strokes('M14.5 5.5L8 12l6.5 6.5');
export const chevronRightIcon = strokes('M9.5 5.5L16 12l-6.5 6.5');
export const chevronUpIcon = strokes('M5.5 14.5L12 8l6.5 6.5');
export const chevronDownIcon = strokes('M5.5 9.5L12 16l6.5-6.5');
export const refreshIcon = strokes('M19.8 13.5a8 8 0 1 1-2-7.2L20 9', 'M20 4v5h-5');
export const swapIcon = strokes('M4 8.5h15', 'M15 4.5l4 4-4 4', 'M20 15.5H5', 'M9 11.5l-4 4 4 4');
export const expandIcon = strokes('M14 4h6v6', 'M20 4l-7 7', 'M10 20H4v-6', 'M4 20l7-7');
