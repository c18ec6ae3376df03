import { sortDate } from '@/shared/format';

type Entry = {
  nextExpirationDate?: string | null;
  wallet?: {
    distributionAvailable?: boolean | null;
    priority?: number | null;
  } | null;
};

/** The wallets that receive money, the one that expires first on top. */
export const poolWallets = <Endowment extends Entry>(endowments: readonly Endowment[]) =>
  endowments
    .filter((one) => one.wallet?.distributionAvailable === true)
    .sort((a, b) => sortDate(a.nextExpirationDate, b.nextExpirationDate));

/** The wallets in which one buys at a reduced price, in the order of their priority. */
export const discountWallets = <Endowment extends Entry>(endowments: readonly Endowment[]) =>
  endowments
    .filter((one) => one.wallet?.distributionAvailable !== true)
    .sort((a, b) => (a.wallet?.priority ?? 0) - (b.wallet?.priority ?? 0));
