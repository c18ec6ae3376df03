import { useEffect, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { useUserLanguage } from '@/core/localization';
import { whenIdle } from '@/platform/whenIdle';

import { firstPageOf } from './cardFilters';
import { PURCHASED_CARDS } from './documents';

/**
 * Whether the user has active cards. Their first page is then there for the list of them, also
 * offline; whoever asks only for its sake lets it wait until there is time.
 */
export function useHasPurchasedCards({ isUrgent }: { isUrgent: boolean }): boolean {
  const [isIdle, setIsIdle] = useState(false);
  useEffect(() => whenIdle(() => setIsIdle(true)), []);
  const { data } = useCustomQuery(PURCHASED_CARDS, {
    variables: firstPageOf('active', useUserLanguage()),
    fetchPolicy: 'cache-first',
    returnPartialData: true,
    skip: !isUrgent && !isIdle,
  });
  return Boolean(data?.authenticatedUser?.purchasedCards?.items?.length);
}
