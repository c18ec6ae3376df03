/** Icon colour of an unfocused tab; not part of the theme. */
const unfocusedColor = '#7A8085';

const outline = (width: number, height: number, body: string, stroke = 1.8) =>
  `<svg viewBox="0 0 ${width} ${height}" fill="none" stroke="${unfocusedColor}" stroke-width="${stroke}" stroke-linecap="round" stroke-linejoin="round">${body}</svg>`;

const filled = (width: number, height: number, body: string) =>
  `<svg viewBox="0 0 ${width} ${height}" fill="currentColor">${body}</svg>`;

export const tabPictures = {
  /** A fork and a knife. */
  food: {
    outline: outline(
      20,
      24,
      '<path d="M3 3v5a3.2 3.2 0 0 0 6.4 0V3M6.2 3v18M16.8 21v-6.4h-3V8.2C13.8 5.3 15 3.4 16.8 3Z"/>',
    ),
    filled: filled(
      20,
      24,
      '<path d="M3.1 2a1 1 0 0 1 1 1v4.6h1.1V3a1 1 0 1 1 2 0v4.6h1.1V3a1 1 0 1 1 2 0v5.2a4.2 4.2 0 0 1-2.7 3.9V20.6a1.4 1.4 0 0 1-2.8 0V12.1A4.2 4.2 0 0 1 2.1 8.2V3a1 1 0 0 1 1-1ZM16.7 2c.7 0 1.2.5 1.2 1.2v17.4a1.4 1.4 0 0 1-2.8 0v-5h-1.6a1 1 0 0 1-1-1V8.4C12.5 5 14.3 2 16.7 2Z"/>',
    ),
  },
  /** A wallet, not a gift: the gift icon means "My orders" in the top bar. */
  benefits: {
    outline: outline(
      24,
      24,
      '<path d="M17.6 7.4V5.3a2 2 0 0 0-2.5-1.9L5 6a2.7 2.7 0 0 0-2 2.6V18a2.6 2.6 0 0 0 2.6 2.6h12.8A2.6 2.6 0 0 0 21 18v-8a2.6 2.6 0 0 0-2.6-2.6H7.2M21 11.6h-4.2a2.4 2.4 0 0 0 0 4.8H21"/>',
    ),
    filled: filled(
      24,
      24,
      '<path fill-rule="evenodd" d="M14.9 2.5a2.9 2.9 0 0 1 3.6 2.8v1.2a3.5 3.5 0 0 1 3.4 3.5v.5h-5.1a3.5 3.5 0 0 0 0 7h5.1v.5a3.5 3.5 0 0 1-3.5 3.5H5.6A3.5 3.5 0 0 1 2.1 18V8.6a3.6 3.6 0 0 1 2.7-3.5Zm.4 1.8L7.2 6.5h9.5V5.3a1.1 1.1 0 0 0-1.4-1Zm1.5 8a1.7 1.7 0 0 0 0 3.4h5.1v-3.4Z"/>',
    ),
  },
  /** A seal with a per cent sign. */
  discount: {
    outline: outline(
      24,
      24,
      '<path d="m12 2.6 2.5 2 3.2-.2 1 3.1 2.7 1.7-1 3 1 3-2.7 1.7-1 3.1-3.2-.2-2.5 2-2.5-2-3.2.2-1-3.1L2.6 15.2l1-3-1-3 2.7-1.7 1-3.1 3.2.2Z"/><path d="m9 15 6-6M9.3 9.3h.01M14.7 14.7h.01"/>',
      2.2,
    ),
    filled: filled(
      24,
      24,
      '<path fill-rule="evenodd" d="M11.3 1.8a1.1 1.1 0 0 1 1.4 0l2.2 1.7 2.8-.2c.5 0 .9.3 1.1.8l.9 2.7 2.3 1.5c.4.3.6.8.5 1.3l-.9 2.6.9 2.6c.1.5-.1 1-.5 1.3l-2.3 1.5-.9 2.7c-.2.5-.6.8-1.1.8l-2.8-.2-2.2 1.7a1.1 1.1 0 0 1-1.4 0l-2.2-1.7-2.8.2c-.5 0-.9-.3-1.1-.8l-.9-2.7L2 16.1c-.4-.3-.6-.8-.5-1.3l.9-2.6-.9-2.6c-.1-.5.1-1 .5-1.3l2.3-1.5.9-2.7c.2-.5.6-.8 1.1-.8l2.8.2ZM9.3 7.9a1.4 1.4 0 1 0 0 2.8 1.4 1.4 0 0 0 0-2.8Zm6.5.3a1 1 0 0 0-1.4 0l-6.2 6.2a1 1 0 1 0 1.4 1.4l6.2-6.2a1 1 0 0 0 0-1.4Zm-1.1 5.1a1.4 1.4 0 1 0 0 2.8 1.4 1.4 0 0 0 0-2.8Z"/>',
    ),
  },
  /** A form with a heart. */
  grants: {
    outline: outline(
      28,
      28,
      '<path d="M22 12.5V7a3 3 0 0 0-3-3H9a3 3 0 0 0-3 3v14a3 3 0 0 0 3 3h4M10.5 9.5h7M10.5 14h4"/><path d="M19.5 24.5s-4.5-2.4-4.5-5.3a2.4 2.4 0 0 1 4.5-1.2 2.4 2.4 0 0 1 4.5 1.2c0 2.9-4.5 5.3-4.5 5.3Z"/>',
      2,
    ),
    filled: filled(
      28,
      28,
      '<path fill-rule="evenodd" d="M9 3a4 4 0 0 0-4 4v14a4 4 0 0 0 4 4h5.8c-1.1-1.3-2.3-3.2-2.3-5.6 0-3.1 2.4-5.4 5.2-5.4 1 0 2 .3 2.8.8.8-.4 1.6-.7 2.5-.7V7a4 4 0 0 0-4-4H9Zm1.5 5.3a1.2 1.2 0 0 0 0 2.4h7a1.2 1.2 0 0 0 0-2.4h-7Zm0 4.5a1.2 1.2 0 0 0 0 2.4h1.6a1.2 1.2 0 0 0 0-2.4h-1.6Z"/><path d="M20.5 26.2s-5.5-2.9-5.5-6.6a2.9 2.9 0 0 1 5.5-1.4 2.9 2.9 0 0 1 5.5 1.4c0 3.7-5.5 6.6-5.5 6.6Z"/>',
    ),
  },
};
