import { useCustomQuery } from '@/core/gateway';
import { useSignedInUser, withSignedInUser } from '@/core/session';

import { SINGLE_PURCHASED_CARD, type PurchasedCard } from './documents';

/** Variables for the queries about a single card. */
export const useCardVariables = ({ id }: PurchasedCard) => ({
  beneficiaryId: useSignedInUser().id,
  cardId: Number(id),
});

/** A card's PIN; empty if it has none. Never persisted, so it is fetched again after a restart. */
export function useCardPin(card: PurchasedCard) {
  const knownPin = card.details?.pin;
  const user = useSignedInUser();
  const { data, ...response } = withSignedInUser(
    user,
    useCustomQuery(SINGLE_PURCHASED_CARD, {
      variables: { beneficiaryId: user.id, cardId: Number(card.id) },
      skip: Boolean(knownPin) || !user.id,
      fetchPolicy: 'network-only',
      notifyOnNetworkStatusChange: true,
    }),
  );
  const fetchedCard = data?.purchasedCard;
  const fetchedPin = (fetchedCard && 'details' in fetchedCard && fetchedCard.details?.pin) || '';
  // A partial response without a PIN doesn't mean that there is none.
  const isKnown = Boolean(knownPin || fetchedPin || (data && !response.error));
  return { ...response, data: isKnown ? { pin: knownPin || fetchedPin } : undefined };
}
