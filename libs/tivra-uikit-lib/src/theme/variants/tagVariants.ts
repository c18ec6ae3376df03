/** `color` is for the text and the icon. */
export const tagVariants = {
  defaults: { backgroundColor: 'sunflower200', color: 'neutralForegroundBase' },
  neutral: { backgroundColor: 'neutralBackgroundWeak', color: 'neutralForegroundPowerful' },
  success: { backgroundColor: 'successBackgroundWeak', color: 'successForegroundPowerful' },
  warning: { backgroundColor: 'warningBackgroundWeak', color: 'warningForegroundPowerful' },
  error: { backgroundColor: 'errorBackgroundWeak', color: 'errorForegroundPowerful' },
  light: {
    backgroundColor: 'neutralBackgroundBase',
    color: 'neutralForegroundPowerful',
    borderWidth: 1,
    borderColor: 'neutralOutlineLow',
  },
} as const;
