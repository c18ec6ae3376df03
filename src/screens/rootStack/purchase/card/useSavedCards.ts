import { useEffect, useState } from 'react';

import { useCustomQuery } from '@/core/gateway';
import { CURRENT_USER, type CurrentUser } from '@/core/session';
import { withTimeout } from '@/core/withTimeout';
import { getSchemesData } from '@/data/bankCards';
import type { Loadable } from '@/shared/page';

type BankingCard = CurrentUser['bankingCards'][number];

/** An accepted card and the schemes it can be charged through. */
export type SavedCard = { card: BankingCard; availableScheme: string[] };

const LOOKUP_TIMEOUT = 8000;

async function checkCard(card: BankingCard): Promise<SavedCard[]> {
  if (!card.bin) return [];
  const data = await withTimeout(getSchemesData(card.bin), LOOKUP_TIMEOUT, undefined);
  return data?.isValidCard ? [{ card, availableScheme: data.schemes }] : [];
}

/** The user's accepted cards, in the gateway's order. Undefined until all have been checked. */
export function useSavedCards(): Loadable<SavedCard[]> {
  const { data, loading, refetch } = useCustomQuery(CURRENT_USER, { fetchPolicy: 'network-only' });
  const [accepted, setAccepted] = useState<SavedCard[]>();
  const cards = data?.authenticatedUser?.bankingCards;

  useEffect(() => {
    if (!cards) return;
    let isCurrent = true;
    void Promise.all(cards.map(checkCard)).then((checked) => {
      if (isCurrent) setAccepted(checked.flat());
    });
    return () => {
      isCurrent = false;
    };
  }, [cards]);

  // Never an error: if the cards fail to load, the user can still pay with a new one. Until there
  // is data, `loading` keeps the spinner up.
  const hasFailed = !cards && !loading;
  return { data: accepted ?? (hasFailed ? [] : undefined), loading: true, refetch };
}
