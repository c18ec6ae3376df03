import { sortDate } from '@/shared/format';

type Entry = {
  nextExpirationDate?: string | null;
  wallet?: {
    distributionAvailable?: boolean | null;
    priority?: number | null;
  } | null;
};

/** Wallets funded by employers, next to expire first. */
export const getPoolWallets = <Endowment extends Entry>(endowments: readonly Endowment[]) =>
  endowments
    .filter(({ wallet }) => wallet?.distributionAvailable === true)
    .sort((a, b) => sortDate(a.nextExpirationDate, b.nextExpirationDate));

/** Wallets with reduced prices, by priority. */
export const getDiscountWallets = <Endowment extends Entry>(endowments: readonly Endowment[]) =>
  endowments
    .filter(({ wallet }) => wallet?.distributionAvailable !== true)
    .sort((a, b) => (a.wallet?.priority ?? 0) - (b.wallet?.priority ?? 0));
