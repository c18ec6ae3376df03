import { i18n } from '@/core/localization';

/** A percentage without floating-point noise: 0.57 * 100 is shown as 57. */
export const formatShare = (percentage: number): string =>
  new Intl.NumberFormat(i18n.language, { maximumFractionDigits: 2 }).format(percentage);
