/** The white edge parts the mark from what it lies on. `color` is the mark's text. */
export const badgeVariants = {
  defaults: {
    backgroundColor: 'purple500',
    color: 'neutralForegroundReverseBase',
    borderWidth: 2,
    borderColor: 'neutralBackgroundBase',
    borderRadius: 'circle',
  },
} as const;
