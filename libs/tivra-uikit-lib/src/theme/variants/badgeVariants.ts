/** The white border separates the badge from what is behind it. `color` is for its text. */
export const badgeVariants = {
  defaults: {
    backgroundColor: 'purple500',
    color: 'neutralForegroundReverseBase',
    borderWidth: 2,
    borderColor: 'neutralBackgroundBase',
    borderRadius: 'circle',
  },
} as const;
