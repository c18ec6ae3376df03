const scene = (body: string) =>
  `<svg viewBox="0 0 48 48" fill="none" stroke="#543CDD" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${body}</svg>`;

const gift = scene(
  '<path d="M12 21h24v4H12ZM14 25v11h20V25M24 21v15M24 21c-4 0-8-1.5-8-4.5 0-2 1.5-3.5 3.5-3.5 3 0 4.5 4 4.5 8Zm0 0c4 0 8-1.5 8-4.5 0-2-1.5-3.5-3.5-3.5-3 0-4.5 4-4.5 8Z"/>',
);
const cultureAndTicket = scene(
  '<path d="M12 17h24v4.5a2.8 2.8 0 0 0 0 5.5V32H12v-5a2.8 2.8 0 0 0 0-5.5ZM27 17v3M27 23v3M27 29v3M17 22h5M17 27h3"/>',
);
const trip = scene(
  '<path d="M24 14a11 11 0 0 0-11 10h22a11 11 0 0 0-11-10ZM24 12v2M24 24v10M24 24c0-4-1.5-8-3-9.8M24 24c0-4 1.5-8 3-9.8M13 36h22"/>',
);

const pictures: Partial<Record<string, string>> = {
  CULTURE_CARD: cultureAndTicket,
  CULTURE_TICKET: cultureAndTicket,
  PARTNERSHIP: cultureAndTicket,
  TRIP_AND_HOLIDAY: trip,
};

export const walletPicture = (type: string | null | undefined) => pictures[type ?? ''] ?? gift;

const empty = (body: string) =>
  `<svg width="97" height="96" viewBox="0 0 97 96" fill="none" stroke="#A1A7AC" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"><circle cx="48.5" cy="48" r="44" fill="#F2F4F6" stroke="none"/>${body}</svg>`;

export const nothingReceived = empty(
  '<path d="M26 38h45v28a4 4 0 0 1-4 4H30a4 4 0 0 1-4-4ZM26 38l5-8h35l5 8M40 48h17"/>',
);
export const nothingGiven = empty(
  '<path d="M30 44h37v6H30ZM33 50v18h31V50M48.5 44v24M48.5 44c-6 0-12-2-12-7 0-3 2-5 5-5 5 0 7 6 7 12Zm0 0c6 0 12-2 12-7 0-3-2-5-5-5-5 0-7 6-7 12Z"/>',
);
