import { useLeftAmount } from '@/data/distributions';

import type { SharedFrom } from './routes';

/** The source with its current balance, which may be spent from other phones too. */
export const useSource = ({ leftAmount, ...from }: SharedFrom): SharedFrom => ({
  ...from,
  ...useLeftAmount(from.distributionId, leftAmount),
});
