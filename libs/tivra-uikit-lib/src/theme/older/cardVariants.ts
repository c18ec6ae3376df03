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

/** optionCard and paymentCard are frames: their content brings its own insets. */
export const cardVariants = {
  optionCard: frame,
  paymentCard: frame,
  // Its call to action lies at the foot, under whatever the card holds.
  promoteCard: { ...frame, minHeight: 150, paddingBottom: 'spacing800' },
  serviceCard: { ...frame, padding: 'spacing200', gap: 'spacing100' },
  copyCard: row,
  authenticationCard: row,
} as const;
