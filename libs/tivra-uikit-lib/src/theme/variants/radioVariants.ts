/** The ring of a radio; `on` is the selected one. */
export const radioVariants = {
  defaults: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 'circle',
    backgroundColor: 'neutralBackgroundBase',
  },
  default: { borderColor: 'neutralOutlineBalanced' },
  on: { borderColor: 'interactiveOutlineBalanced' },
  error: { borderColor: 'errorOutlineBalanced' },
  disabled: { borderColor: 'neutralOutlineLow', backgroundColor: 'neutralBackgroundWeak' },
} as const;
