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

/** optionCard and paymentCard have no padding, as their content has its own. */
export const cardVariants = {
  optionCard: frame,
  paymentCard: frame,
  // Leaves room for the call to action at the bottom.
  promoteCard: { ...frame, minHeight: 150, paddingBottom: 'spacing800' },
  serviceCard: { ...frame, padding: 'spacing200', gap: 'spacing100' },
  copyCard: row,
  authenticationCard: row,
} as const;
