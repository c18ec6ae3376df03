import type { Endowment } from './documents';

const noMoney = { value: '0', currency: 'EUR' };

/** A wallet's balance; undefined if the wallet holds no money or its balance could not be read. */
export const walletBalance = (endowment: Endowment | null | undefined) =>
  endowment?.wallet.distributionAvailable && endowment.remainingAmount !== undefined
    ? (endowment.remainingAmount ?? noMoney)
    : undefined;
