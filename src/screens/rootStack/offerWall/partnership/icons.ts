const draw = (size: number, paths: string) =>
  `<svg viewBox="0 0 ${size} ${size}" fill="none" stroke="currentColor" stroke-width="1.7" ` +
  `stroke-linecap="round" stroke-linejoin="round">${paths}</svg>`;

export const euro = draw(
  24,
  '<path d="M17.5 6.2A7 7 0 0 0 6.6 12a7 7 0 0 0 10.9 5.8M4 10.3h9.5M4 13.7h8.5"/>',
);
export const pieChart = draw(
  20,
  '<path d="M17 12.3A7.5 7.5 0 1 1 7.7 3"/><path d="M10.5 2.5a7 7 0 0 1 7 7h-7Z"/>',
);
export const calendar = draw(
  24,
  '<path d="M11 20H6a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2h12a2 2 0 0 1 2 2v3.5M4 9.5h16M8 3v4M16 3v4"/><circle cx="17" cy="17" r="4.2"/><path d="M17 15v2.2l1.4.8"/>',
);
export const help = draw(
  24,
  '<path d="M12 3.5a8.5 8.5 0 0 1 0 17H4l1.9-2.9A8.5 8.5 0 0 1 12 3.5Z"/><path d="M9.8 10a2.3 2.3 0 1 1 3.3 2c-.7.4-1.1.8-1.1 1.6M12 16.3v.1"/>',
);
export const externalLink = draw(
  21,
  '<path d="M15.5 11.5V16a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7.5a2 2 0 0 1 2-2h4.5M12.5 2.5H18V8M18 2.5 9.5 11"/>',
);

const accent = '#ED6E6E';
const accented = (size: number, paths: string) =>
  draw(size, paths).replaceAll('currentColor', accent);

/** In the order of `partnershipCategories` in the remote config. */
export const categoryIcons = [
  accented(
    24,
    '<path d="M9 17.5V5l10-2v12.5"/><circle cx="6.5" cy="17.5" r="2.5"/><circle cx="16.5" cy="15.5" r="2.5"/>',
  ),
  accented(
    24,
    '<circle cx="12" cy="15" r="5.5"/><path d="m8.5 10.7-3-7.2h5l1.5 4 1.5-4h5l-3 7.2M12 12.7l.8 1.5 1.6.3-1.2 1.1.3 1.7-1.5-.8-1.5.8.3-1.7-1.2-1.1 1.6-.3Z"/>',
  ),
  accented(
    24,
    '<path d="M4 10h16v8.5a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2ZM4 10l-.6-3.3L18.7 4l.6 3.3L4 10M8 5.9l2 3M13 5l2 3M10.5 13v4.5l4-2.2Z"/>',
  ),
  accented(
    24,
    '<path d="M3.5 9 12 3.5 20.5 9ZM5 9v1.5M12 3.5V2M12 9v11M6.5 9v8M17.5 9v8M4 20.5h16M4.5 14.5c1.2-1.5 2.8-1.5 4 0M15.5 14.5c1.2-1.5 2.8-1.5 4 0"/>',
  ),
  accented(
    24,
    '<path d="M20.5 3.5c-5 2-9 6-10.5 9l2 2c3-1.5 7-5.5 9-10.5ZM9.5 13.5a3.5 3.5 0 0 0-4 3.5c0 1.7-1 2.5-2 2.8 3.5 1.7 8 .2 8-3.8"/>',
  ),
  accented(
    24,
    '<circle cx="12" cy="12" r="8.5"/><path d="M7.5 13.5a4.6 4.6 0 0 0 9 0ZM7.7 9.8l1.5-1 1.5 1M13.3 9.8l1.5-1 1.5 1"/>',
  ),
] as const;

export const percentage = accented(
  20,
  '<path d="m10 1.8 2 1.7 2.6-.2.8 2.5 2.2 1.4-.8 2.5.8 2.5-2.2 1.4-.8 2.5-2.6-.2-2 1.7-2-1.7-2.6.2-.8-2.5-2.2-1.4.8-2.5-.8-2.5 2.2-1.4.8-2.5 2.6.2ZM7.8 12.2l4.4-4.4M7.9 7.9h.1M12 12.1h.1"/>',
);
export const infinity = accented(
  20,
  '<path d="M10 10c-1.5-2-2.8-3.3-4.7-3.3a3.3 3.3 0 0 0 0 6.6C7.2 13.3 8.5 12 10 10Zm0 0c1.5 2 2.8 3.3 4.7 3.3a3.3 3.3 0 0 0 0-6.6C12.8 6.7 11.5 8 10 10Z"/>',
);
export const map = accented(
  20,
  '<path d="M16 8c0 4.5-6 10-6 10S4 12.5 4 8a6 6 0 0 1 12 0Z"/><circle cx="10" cy="8" r="2.2"/>',
);
export const handshake = accented(
  24,
  '<path d="m12 7.5-3.5 3a1.5 1.5 0 0 0 2 2.2l2-1.7 5 4.5M12 7.5 10 6 6 7.5M12 7.5l2-1.5 4 1.5M6 7.5 2.5 7v7.5h2L9 19a1.4 1.4 0 0 0 2 0l.3-.3a1.4 1.4 0 0 0 2 0l.6-.6a1.4 1.4 0 0 0 2-.2l1.6-2.4h4V7L18 7.5"/>',
);
