import { useFragment } from '@apollo/client/react';

import type { PurchasedCard } from '@/data/purchasedCards';
import { graphql } from '@/graphql/graphql';

const CARD_CODES = graphql(`
  fragment CardCodes on StandardCard {
    codes {
      primary
      secondary
    }
  }
`);

/** A card with the codes that the lists know by now: a shop may replace them. */
export function useCurrentCard(card: PurchasedCard): PurchasedCard {
  const { data, complete } = useFragment({
    fragment: CARD_CODES,
    from: `StandardCard:${card.id}`,
  });
  return complete ? { ...card, codes: data.codes } : card;
}
