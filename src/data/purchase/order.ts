import type { graphql } from '@/graphql/graphql';

import type { Endowment } from '../wallets';
import type { ProposalResult } from './documents';

/**
 * The order as the gateway takes it: once under each id. So it keeps its id while the steps would make
 * the same of it, and gets a new one when it has changed or failed (`nameRequest`).
 */
export type PurchaseRequest = ReturnType<typeof graphql.scalar<'ProposalPurchaseRequest'>>;

/**
 * One order. The summary builds it once, complete (`buildOrder`). Then it is handed on as it is: to
 * the next step, the engine and the phone's store. Nothing is looked up in the funnel's record again.
 *
 * How a step adds its field:
 * - before the summary, it writes into the record (`setPurchaseInfos`), and `buildOrder` takes it;
 * - after the summary, it has the order as its route's parameters, and hands on more than it was
 *   given: `{ ...order, creditCardId }`.
 *
 * An order travels in routes and is stored, so a new card's number and code are never a part of it:
 * they wait in the record until the engine has a token for them.
 */
export type Order = {
  purchaseRequest: PurchaseRequest;
  /** What pays. */
  endowment: Endowment;
  /** The part that a bank card pays. */
  upsellAmount?: ProposalResult['upsellAmount'];
  /** A saved card; without one the card part is paid by a new one. */
  creditCardId?: number;
  /** Through which of its schemes the card is charged. */
  preferredScheme?: string;
  /** The shop's discount, which its page needs to be found again. */
  discountRatio?: number;
  /** What the order was made of, for analytics. It is not stored: a resumed order has none. */
  origin?: { shopName: string; proposal: ProposalResult };
};
