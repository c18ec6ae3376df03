const icon = (paths: string) =>
  `<svg width="24" height="24" viewBox="0 0 24 24" fill="none" xmlns="http://www.w3.org/2000/svg"><g stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${paths}</g></svg>`;

export const gift = icon(
  '<rect x="4" y="11" width="16" height="9" rx="1.5"/><path d="M3 7.5h18V11H3zM12 7.5V20M12 7.5S11 3 8.5 3a2.2 2.2 0 0 0 0 4.5zM12 7.5S13 3 15.5 3a2.2 2.2 0 0 1 0 4.5z"/>',
);
export const bell = icon(
  '<path d="M6 16.5h12l-1.3-2V10a4.7 4.7 0 0 0-9.4 0v4.500zM10.500 19.500a1.700 1.700 0 0 0 3 0"/>',
);
export const info = icon('<circle cx="12" cy="12" r="9"/><path d="M12 11v5M12 8h.01"/>');
export const calendar = icon(
  '<rect x="4" y="5.500" width="16" height="14.500" rx="2"/><path d="M4 10h16M8 3v4M16 3v4"/>',
);
export const tick = icon('<path d="M5 12.500l5 5 9-10"/>');
export const ticket = icon(
  '<path d="M3 8a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v2a2 2 0 0 0 0 4v2a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-2a2 2 0 0 0 0-4zM14 7v10"/>',
);
