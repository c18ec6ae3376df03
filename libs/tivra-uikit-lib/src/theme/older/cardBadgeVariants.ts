/** The ribbon hangs over the card's edge by the width of its fold. */
export const cardBadgeVariants = {
  defaults: {},
  right: { right: -4, alignItems: 'flex-end' },
  left: { left: -4, alignItems: 'flex-start' },
} as const;
