const draw = (paths: string) =>
  '<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.8" ' +
  `stroke-linecap="round" stroke-linejoin="round">${paths}</svg>`;

export const externalLink = draw(
  '<path d="M14 4h6v6M20 4l-9 9M18 14v4a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2h4"/>',
);
export const chevron = draw('<path d="M9 5l7 7-7 7"/>');
export const mapPin = draw(
  '<path d="M12 21.5c4.3-4.2 7-7.8 7-11.5a7 7 0 1 0-14 0c0 3.7 2.7 7.3 7 11.5z"/><circle cx="12" cy="10" r="2.5"/>',
);
export const arrow = draw('<path d="M4 12h16M13 5l7 7-7 7"/>');

/** A page whose lines are missing. */
export const missingTexts =
  '<svg width="61" height="58" viewBox="0 0 61 58" fill="none">' +
  '<path d="M5 8a6 6 0 0 1 6-6h32a6 6 0 0 1 6 6v42a6 6 0 0 1-6 6H11a6 6 0 0 1-6-6z" fill="#EDEDF2"/>' +
  '<path d="M14 15h18M14 24h26M14 33h12" stroke="#C4C4CF" stroke-width="4" stroke-linecap="round"/>' +
  '<circle cx="43" cy="39" r="12" fill="#fff" stroke="#8E8E9C" stroke-width="4"/>' +
  '<path d="M52 48l6 7" stroke="#8E8E9C" stroke-width="5" stroke-linecap="round"/></svg>';
