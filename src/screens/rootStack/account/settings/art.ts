const draw = (shapes: string) =>
  `<svg width="32" height="32" viewBox="0 0 32 32" fill="none" stroke="#33373A" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" xmlns="http://www.w3.org/2000/svg">${shapes}</svg>`;

/** Two speech bubbles; something new has been said. */
export const messagesArt = draw(
  '<path d="M12 13h13a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3v4l-5-4h-8a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3Z" fill="#DFE2E5"/><path d="M7 5h11a3 3 0 0 1 3 3v5a3 3 0 0 1-3 3h-6l-5 4v-4a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3Z" fill="#fff"/><path d="M9 10.5h7"/><circle cx="22" cy="6" r="3.5" fill="#E5484D"/>',
);

export const padlockArt = draw(
  '<path d="M10 14V10a6 6 0 0 1 12 0v4"/><rect x="6" y="14" width="20" height="14" rx="3" fill="#DFE2E5"/><circle cx="16" cy="20" r="2" fill="#E5484D"/><path d="M16 22v2.5"/>',
);

/** A face in a viewfinder. */
export const biometricsArt = draw(
  '<path d="M4 10V7a3 3 0 0 1 3-3h3M22 4h3a3 3 0 0 1 3 3v3M28 22v3a3 3 0 0 1-3 3h-3M10 28H7a3 3 0 0 1-3-3v-3"/><circle cx="16" cy="16" r="8" fill="#DFE2E5"/><path d="M13 14v1M19 14v1M16 14v3"/><path d="M13 19.5c1.8 1.5 4.2 1.5 6 0" stroke="#E5484D"/>',
);
