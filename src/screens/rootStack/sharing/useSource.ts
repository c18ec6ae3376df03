import { useLeftAmount } from '@/data/distributions';

import type { ShareSource } from './routes';

/** The source with its current balance, which may be spent from other phones too. */
export const useSource = ({ leftAmount, ...source }: ShareSource): ShareSource => ({
  ...source,
  ...useLeftAmount(source.distributionId, leftAmount),
});
