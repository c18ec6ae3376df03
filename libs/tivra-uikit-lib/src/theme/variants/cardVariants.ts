const frame = {
  backgroundColor: 'neutralBackgroundBase',
  borderWidth: 1,
  borderColor: 'neutralOutlineLow',
  borderRadius: 'medium',
} as const;

/** All cards inherit the defaults. A `BannerCTA` also uses its border colour above the action. */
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
