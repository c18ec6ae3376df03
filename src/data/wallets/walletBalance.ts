import type { Endowment } from './documents';

const noMoney = { value: '0', currency: 'EUR' };

/** What is left in a wallet; nothing for one into which no money is put. */
export const walletBalance = (endowment: Endowment | null | undefined) =>
  endowment?.wallet.distributionAvailable && endowment.remainingAmount !== undefined
    ? (endowment.remainingAmount ?? noMoney)
    : undefined;
