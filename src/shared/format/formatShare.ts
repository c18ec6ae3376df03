import { i18n } from '@/core/localization';

/** So many of a hundred, without the noise of binary fractions: 0.57 * 100 is 57. */
export const formatShare = (percentage: number): string =>
  new Intl.NumberFormat(i18n.language, { maximumFractionDigits: 2 }).format(percentage);
