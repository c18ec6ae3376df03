import type { ProposalResult } from '@/data/purchase';

type MaybeMoney = ProposalResult['totalAmount'];

const toNumber = (money: MaybeMoney) => Number(money?.value ?? 0);
const isSameAmount = (one: MaybeMoney, other: MaybeMoney) => toNumber(one) === toNumber(other);

const listCards = ({ articles }: ProposalResult) =>
  articles.map(({ code, facialPrice }) => `${code} ${Number(facialPrice.value)}`).join();

/**
 * Whether the cards, and what the wallet and the bank card pay, are still what the user agreed to.
 * A lower balance counts as a change: this very order may have been paid from another phone.
 */
export const isSamePrice = (read: ProposalResult, now: ProposalResult): boolean =>
  listCards(read) === listCards(now) &&
  isSameAmount(read.totalAmount, now.totalAmount) &&
  isSameAmount(read.upsellAmount, now.upsellAmount) &&
  toNumber(now.totalEndowment) >= toNumber(read.totalEndowment);
