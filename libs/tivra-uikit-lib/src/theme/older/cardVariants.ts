const frame = {
  backgroundColor: 'defaultBackgroundCard',
  borderWidth: 1,
  borderColor: 'neutralOutlineLow',
  borderRadius: 'medium',
} as const;

const row = {
  ...frame,
  flexDirection: 'row',
  alignItems: 'center',
  padding: 'spacing200',
} as const;

/** optionCard, paymentCard and promoteCard are frames: their content brings its own insets. */
export const cardVariants = {
  optionCard: frame,
  paymentCard: frame,
  promoteCard: frame,
  serviceCard: { ...frame, padding: 'spacing200' },
  copyCard: row,
  authenticationCard: row,
} as const;
