export const snackbarVariants = {
  neutral: {
    backgroundColor: 'neutralBackgroundReversePowerful',
    foregroundColor: 'neutralForegroundReverseBase',
    animatedColor: 'neutralBackgroundReverseExtreme',
  },
  success: {
    backgroundColor: 'successBackgroundReverseBalanced',
    foregroundColor: 'neutralForegroundReverseBase',
    animatedColor: 'successBackgroundReversePowerful',
  },
  error: {
    backgroundColor: 'errorBackgroundReverseBalanced',
    foregroundColor: 'neutralForegroundReverseBase',
    animatedColor: 'errorBackgroundReverseExtreme',
  },
  warning: {
    backgroundColor: 'warningBackgroundSoft',
    foregroundColor: 'neutralForegroundBase',
    animatedColor: 'warningBackgroundBalanced',
  },
} as const;
