const outline = (stroke: string, shapes: string) =>
  '<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24" fill="none">' +
  `<g stroke="${stroke}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">` +
  `${shapes}</g></svg>`;

export const CircleCheck = outline(
  'white',
  '<circle cx="12" cy="12" r="9"/><path d="m8.25 12.25 2.5 2.5 5-5.25"/>',
);

export const CircleXMark = outline(
  'white',
  '<circle cx="12" cy="12" r="9"/><path d="m9.25 9.25 5.5 5.5m0-5.5-5.5 5.5"/>',
);

export const CircleExclamation = outline(
  '#080808',
  '<circle cx="12" cy="12" r="9"/><path d="M12 7.75v5M12 16.2v.05"/>',
);

export const BoxArchive = outline(
  'white',
  '<path d="M3.5 5h17v4h-17zM5 9v10h14V9M10 13h4"/>',
);

export const Cross =
  '<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">' +
  '<path fill="currentColor" d="M6.7 5.3a1 1 0 0 0-1.4 1.4l5.3 5.3-5.3 5.3a1 1 0 1 0 1.4 1.4l5.3-5.3' +
  ' 5.3 5.3a1 1 0 0 0 1.4-1.4L13.4 12l5.3-5.3a1 1 0 0 0-1.4-1.4L12 10.6 6.7 5.3Z"/></svg>';
