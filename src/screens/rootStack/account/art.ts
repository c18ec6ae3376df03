const draw = (shapes: string) =>
  `<svg width="97" height="96" viewBox="0 0 97 96" fill="none" stroke="#A6ACB2" stroke-width="2" stroke-linejoin="round" stroke-linecap="round" xmlns="http://www.w3.org/2000/svg">${shapes}</svg>`;

/** A stack of three cards, seen at an angle. */
export const cardsArt = draw(
  '<path d="M8 62 48 42l41 20-41 20L8 62Z" fill="#EEF0F2"/><path d="M8 48 48 28l41 20-41 20L8 48Z" fill="#F6F7F8"/><path d="M8 34 48 14l41 20-41 20L8 34Z" fill="#fff"/><path d="m21 28 40 20M32 35l8-4"/>',
);

export const houseArt = draw(
  '<path d="M18 42v38h61V42L48.5 16 18 42Z" fill="#F6F7F8"/><path d="M9 50 48.5 16 88 50"/><path d="M41 80V58h15v22" fill="#fff"/><path d="M66 30V18h8v19"/><circle cx="48.5" cy="42" r="6" fill="#fff"/>',
);
