import { formatMoney } from '@/shared/format';

/** Nothing for an absent amount, and for none. */
export const formatEuros = (amount?: number | null): string | undefined =>
  amount ? formatMoney({ value: String(Math.abs(amount)), currency: 'EUR' }) : undefined;
