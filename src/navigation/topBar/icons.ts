const line = (body: string) =>
  `<svg viewBox="0 0 28 28" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${body}</svg>`;

export const giftIcon = line(
  '<rect x="4" y="10" width="20" height="5" rx="1.5"/><path d="M6 15v7a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-7M14 10v14M14 10c-2.8 0-5.6-.8-5.6-3.2C8.4 5.3 9.5 4.3 10.9 4.3 12.9 4.3 14 6.8 14 10ZM14 10c2.8 0 5.6-.8 5.6-3.2 0-1.5-1.1-2.5-2.5-2.5C15.1 4.3 14 6.8 14 10Z"/>',
);

export const accountIcon = line(
  '<circle cx="14" cy="14" r="10.5"/><circle cx="14" cy="11.5" r="3.7"/><path d="M7.2 21.9a7.5 7.5 0 0 1 13.6 0"/>',
);
