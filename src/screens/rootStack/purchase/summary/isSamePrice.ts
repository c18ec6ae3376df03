import type { ProposalResult } from '@/data/purchase';

type MaybeMoney = ProposalResult['totalAmount'];

const toNumber = (money: MaybeMoney) => Number(money?.value ?? 0);
const isSameAmount = (a: MaybeMoney, b: MaybeMoney) => toNumber(a) === toNumber(b);

const listCards = ({ articles }: ProposalResult) =>
  articles.map(({ code, facialPrice }) => `${code} ${Number(facialPrice.value)}`).join();

/**
 * Whether the cards, and what the wallet and the bank card pay, are still what the user agreed to.
 * A lower balance counts as a change: this very order may have been paid from another phone.
 */
export const isSamePrice = (accepted: ProposalResult, current: ProposalResult): boolean =>
  listCards(accepted) === listCards(current) &&
  isSameAmount(accepted.totalAmount, current.totalAmount) &&
  isSameAmount(accepted.upsellAmount, current.upsellAmount) &&
  toNumber(current.totalEndowment) >= toNumber(accepted.totalEndowment);
