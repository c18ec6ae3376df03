import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';

import { useLocalization } from '@/core/localization';
import { useAppFeatures } from '@/core/state';
import {
  fetchProposals,
  usePurchaseInfos,
  type ProposalResult,
  type ProposalsResponse,
} from '@/data/purchase';
import { getEndowmentCurrency } from '@/shared/format';
import { useReturnToForeground } from '@/shared/hooks';

import type { NewPurchaseParams } from '../routes';
import { useHandleWalletBalance } from '../useHandleWalletBalance';
import { getOffer, getSuggestions, isInBounds, typeAmount } from './amountRules';
import { getRefusal } from './getRefusal';

/** Debounce, so that no price is requested while the user is still typing. */
const DEBOUNCE_DELAY = 500;

type Settled = { value: string; response?: ProposalsResponse };

/** The typed amount, its price from the gateway, and whether it can be ordered. */
export function useAmountCalculator({ shop, endowment }: NewPurchaseParams) {
  const { i18n } = useLocalization();
  const client = useApolloClient();
  const { isOffline } = useAppFeatures().appFeatures;
  const { setPurchaseInfos } = usePurchaseInfos();
  const [value, setValue] = useState('');
  // Stored with the amount it prices, so that a stale response never applies to a newer amount.
  const [settled, setSettled] = useState<Settled>({ value: '' });
  const [error, setError] = useState<unknown>();
  // The balance may have changed: fetch the price again.
  useReturnToForeground(() => setSettled({ value: '' }));

  const amount = { value, currency: getEndowmentCurrency(endowment) };
  const bounds = { minPrice: shop.minPrice, maxPrice: shop.maxPrice };
  const isSettled = settled.value === value;
  const response = isSettled ? settled.response : undefined;
  const isWithinBounds = isInBounds(value, bounds);
  const canSettle = !isSettled && !(isWithinBounds && isOffline);

  const request = { amount, shopId: shop.id, walletId: endowment.id };
  const fetchPrice = useEffectEvent(async () =>
    isWithinBounds ? fetchProposals(client, request) : undefined,
  );
  const storeProposal = useEffectEvent((proposal?: ProposalResult) =>
    setPurchaseInfos({ proposal, proposalRequest: request }),
  );

  useEffect(() => {
    if (!canSettle) return;
    let isCurrent = true;
    const settle = (priced?: ProposalsResponse) => {
      if (!isCurrent) return;
      const proposals = priced?.proposals ?? [];
      storeProposal(proposals.length === 1 ? proposals[0] : undefined);
      setSettled({ value, response: priced });
    };
    const fail = (reason: unknown) => {
      if (isCurrent) setError(reason);
    };
    const timer = setTimeout(() => void fetchPrice().then(settle, fail), DEBOUNCE_DELAY);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [value, canSettle]);

  const refusal = isSettled ? getRefusal(i18n, { ...bounds, amount, response }) : undefined;
  const [proposal] = response?.proposals ?? [];

  return {
    amount,
    bounds,
    error,
    isLoading: !isSettled,
    isValid: !isOffline && !refusal && Boolean(shop.minPrice && getOffer(response)),
    refusal,
    /** The shop has no cards left that add up to this amount. */
    isLeveled: isSettled && isWithinBounds && !response?.error && !getOffer(response),
    suggestions: isSettled ? getSuggestions(value, bounds, response) : {},
    shopFee: proposal?.shopFee,
    ...useHandleWalletBalance(proposal?.totalAmount, proposal?.totalEndowment),
    typeAmount: (text: string) => setValue((current) => typeAmount(current, text)),
    selectSuggestion: (text: string) => setValue(String(Number(text))),
  };
}
