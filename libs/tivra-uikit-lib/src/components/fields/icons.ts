const svg = (size: number, content: string) =>
  `<svg width="${size}" height="${size}" viewBox="0 0 ${size} ${size}" fill="none" xmlns="http://www.w3.org/2000/svg">${content}</svg>`;

const stroke =
  'stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"';

export const errorIcon = svg(
  14,
  '<path fill="currentColor" fill-rule="evenodd" d="M7 0a7 7 0 1 0 0 14A7 7 0 0 0 7 0Zm-.8 3.8a.8.8 0 0 1 1.6 0v3.4a.8.8 0 0 1-1.6 0V3.8ZM7 9.1a.95.95 0 1 0 0 1.9.95.95 0 0 0 0-1.9Z"/>',
);

export const chevronDownIcon = svg(16, `<path d="m4 6 4 4 4-4" ${stroke}/>`);

export const selectedIcon = svg(
  20,
  '<path fill="currentColor" fill-rule="evenodd" d="M10 1a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM6.37 9.63l2.31 2.32 4.94-5.3a.8.8 0 0 1 1.17 1.1l-6.07 6.5-3.49-3.48a.8.8 0 0 1 1.14-1.14Z"/>',
);

export const tickIcon = svg(20, `<path d="m5.5 10.5 3 3 6-6.5" ${stroke}/>`);

export const dashIcon = svg(20, `<path d="M6 10h8" ${stroke}/>`);
