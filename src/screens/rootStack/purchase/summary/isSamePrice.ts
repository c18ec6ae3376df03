import type { ProposalResult } from '@/data/purchase';

type MaybeMoney = ProposalResult['totalAmount'];

const toNumber = (money: MaybeMoney) => Number(money?.value ?? 0);
const isSameAmount = (one: MaybeMoney, other: MaybeMoney) => toNumber(one) === toNumber(other);

const listCards = ({ articles }: ProposalResult) =>
  articles.map(({ code, facialPrice }) => `${code} ${Number(facialPrice.value)}`).join();

/**
 * Whether the user would get what they have read of, and the wallet and the bank card would pay the
 * same. A wallet that holds less by now may have paid this very order, from another phone.
 */
export const isSamePrice = (read: ProposalResult, now: ProposalResult): boolean =>
  listCards(read) === listCards(now) &&
  isSameAmount(read.totalAmount, now.totalAmount) &&
  isSameAmount(read.upsellAmount, now.upsellAmount) &&
  toNumber(now.totalEndowment) >= toNumber(read.totalEndowment);
