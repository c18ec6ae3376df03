import type { ProposalResult } from '@/data/purchase';

type MaybeMoney = ProposalResult['totalAmount'];

const isSameAmount = (one: MaybeMoney, other: MaybeMoney) =>
  Number(one?.value ?? 0) === Number(other?.value ?? 0);

const listCards = ({ articles }: ProposalResult) =>
  articles.map(({ code, facialPrice }) => `${code} ${Number(facialPrice.value)}`).join();

/** Whether the user would get the same, and the wallet and the bank card would pay the same. */
export const isSamePrice = (one: ProposalResult, other: ProposalResult): boolean =>
  listCards(one) === listCards(other) &&
  isSameAmount(one.totalAmount, other.totalAmount) &&
  isSameAmount(one.upsellAmount, other.upsellAmount);
