import { useCustomQuery } from '@/core/gateway';
import { ofUser, useSignedInUser } from '@/core/session';

import { SINGLE_PURCHASED_CARD, type PurchasedCard } from './documents';

/** What names a card in the questions about it. */
export const useCardVariables = ({ id }: PurchasedCard) => ({
  beneficiaryId: useSignedInUser().id,
  cardId: Number(id),
});

/** A card's PIN; empty when it has none. After a restart it is asked for: it is never written down. */
export function useCardPin(card: PurchasedCard) {
  const known = card.details?.pin;
  const user = useSignedInUser();
  const { data, ...answer } = ofUser(
    user,
    useCustomQuery(SINGLE_PURCHASED_CARD, {
      variables: { beneficiaryId: user.id, cardId: Number(card.id) },
      skip: Boolean(known) || !user.id,
      fetchPolicy: 'network-only',
      notifyOnNetworkStatusChange: true,
    }),
  );
  const asked = data?.purchasedCard;
  const pin = (asked && 'details' in asked && asked.details?.pin) || '';
  // Without one, an answer of which a part could not be read tells nothing.
  const isKnown = Boolean(known || pin || (data && !answer.error));
  return { ...answer, data: isKnown ? { pin: known || pin } : undefined };
}
