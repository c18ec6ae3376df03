/** The box of a select field, as high as a text field. */
export const selectInputVariants = {
  defaults: {
    minHeight: 48,
    paddingLeft: '200',
    paddingRight: '100',
    paddingVertical: '50',
    borderWidth: 1,
    borderRadius: 'inputDefault',
    backgroundColor: 'inputBackgroundDefault',
    borderColor: 'inputOutlineDefault',
  },
  default: {},
  hover: { borderColor: 'inputOutlineHover' },
  active: { borderColor: 'inputOutlineActive' },
  filled: { borderColor: 'inputOutlineFilled' },
  disabled: { backgroundColor: 'inputBackgroundDisabled', borderColor: 'inputOutlineDisabled' },
  filledDisabled: {
    backgroundColor: 'inputBackgroundFilled-disabled',
    borderColor: 'inputOutlineFilled-disabled',
  },
  error: { borderColor: 'inputOutlineError' },
} as const;
