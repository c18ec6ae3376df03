const frame = {
  backgroundColor: 'neutralBackgroundBase',
  borderWidth: 1,
  borderColor: 'neutralOutlineLow',
  borderRadius: 'medium',
} as const;

/** The defaults lie under every other card; each tone's border also parts its action from its text. */
export const cardVariants = {
  defaults: { backgroundColor: 'neutralBackgroundBase', borderRadius: 'medium' },
  walletCard: frame,
  amountCard: frame,
  selectCard: frame,
  linkCard: frame,
  bannerCTAInformation: {
    ...frame,
    backgroundColor: 'informationBackgroundMinor',
    borderColor: 'informationOutlineLow',
  },
  bannerCTADanger: {
    ...frame,
    backgroundColor: 'errorBackgroundMinor',
    borderColor: 'errorOutlineLow',
  },
  bannerCTAWarning: {
    ...frame,
    backgroundColor: 'warningBackgroundMinor',
    borderColor: 'warningOutlineLow',
  },
  bannerCTASuccess: {
    ...frame,
    backgroundColor: 'successBackgroundMinor',
    borderColor: 'successOutlineLow',
  },
} as const;
