const field = {
  paddingHorizontal: '200',
  paddingVertical: '150',
  borderWidth: 1,
  borderRadius: 'inputDefault',
} as const;

/** 48 points high with one line of text, without the 2-point ring around it. */
export const textInputVariants = {
  defaults: {
    ...field,
    backgroundColor: 'inputBackgroundDefault',
    borderColor: 'inputOutlineDefault',
    color: 'inputForegroundContentFilled',
  },
  default: {},
  hover: { borderColor: 'inputOutlineHover' },
  active: { borderColor: 'inputOutlineActive', color: 'inputForegroundContentActive' },
  filled: { borderColor: 'inputOutlineFilled' },
  disabled: {
    backgroundColor: 'inputBackgroundDisabled',
    borderColor: 'inputOutlineDisabled',
    color: 'inputForegroundContentDisabled',
  },
  filledDisabled: {
    backgroundColor: 'inputBackgroundFilled-disabled',
    borderColor: 'inputOutlineFilled-disabled',
    color: 'inputForegroundContentFilled-disabled',
  },
  error: { borderColor: 'inputOutlineError', color: 'inputForegroundContentError' },
} as const;
