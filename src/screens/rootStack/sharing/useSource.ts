import { useLeftAmount } from '@/data/distributions';

import type { SharedFrom } from './routes';

/** What a step takes the money from, with what it holds now: other phones spend it too. */
export const useSource = ({ leftAmount, ...from }: SharedFrom): SharedFrom => ({
  ...from,
  ...useLeftAmount(from.distributionId, leftAmount),
});
