/** Sizes of the newer buttons. Their colours depend on the state: see `buttonColors`. */
const medium = {
  minHeight: 52,
  paddingHorizontal: '300',
  paddingVertical: '150',
  borderRadius: 'buttonSmall',
} as const;

const small = {
  minHeight: 44,
  minWidth: 44,
  paddingHorizontal: '150',
  paddingVertical: '100',
  borderRadius: 'buttonSmall',
} as const;

const outlined = { borderWidth: 1 } as const;

export const buttonVariants = {
  defaults: {},
  interactivePrimaryMedium: medium,
  interactivePrimarySmall: small,
  interactiveSecondaryMedium: medium,
  interactiveSecondarySmall: small,
  interactiveTertiaryMedium: medium,
  interactiveTertiarySmall: small,
  dangerPrimaryMedium: medium,
  dangerPrimarySmall: small,
  dangerSecondaryMedium: medium,
  dangerSecondarySmall: small,
  dangerTertiaryMedium: medium,
  dangerTertiarySmall: small,
  neutralSecondaryMedium: { ...medium, ...outlined },
  neutralSecondarySmall: { ...small, ...outlined },
  neutralTertiaryMedium: medium,
  neutralTertiarySmall: small,
  successTertiaryMedium: medium,
  successTertiarySmall: small,
  informationTertiaryMedium: medium,
  informationTertiarySmall: small,
  warningTertiaryMedium: medium,
  warningTertiarySmall: small,
} as const;
