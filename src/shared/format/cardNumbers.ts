/** A card number with its hidden digits as dots, in groups of four. */
export const panFormatterSpacing = (hashedCode: string): string =>
  hashedCode
    .replaceAll('*', '•')
    .match(/.{1,4}/gsu)
    ?.join(' ') ?? '';

/** The digits of a typed card number. */
export const panFormatter = (typed: string): string => typed.replaceAll(/\D/g, '');
