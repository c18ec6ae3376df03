import type { graphql } from '@/graphql/graphql';

import type { Endowment } from '../wallets';
import type { ProposalResult } from './documents';

/**
 * The order as the gateway takes it, once per id. An unchanged order keeps its id, so that retrying
 * can't buy it twice; an order that has changed or failed gets a new one (`assignRequestId`).
 */
export type PurchaseRequest = ReturnType<typeof graphql.scalar<'ProposalPurchaseRequest'>>;

/**
 * A complete order. The summary builds it once (`buildOrder`) and passes it on to the next steps,
 * the engine and the phone's storage. From then on, it is not read from the purchase record again.
 *
 * To add a field from a step:
 * - before the summary: write it to the record (`setPurchaseInfos`) and pick it up in `buildOrder`;
 * - after the summary: the order is in the route params, so pass on `{ ...order, creditCardId }`.
 *
 * Orders travel in route params and are persisted, so they never contain a new card's number or
 * CVV. Those stay in the in-memory record until the engine has exchanged them for a token.
 */
export type Order = {
  purchaseRequest: PurchaseRequest;
  /** The endowment that pays. */
  endowment: Endowment;
  /** The part that a bank card pays. */
  upsellAmount?: ProposalResult['upsellAmount'];
  /** A saved card. If undefined, a new card pays that part. */
  creditCardId?: number;
  /** The scheme through which a co-badged card is charged. */
  preferredScheme?: string;
  /** The shop's discount, needed to reopen the shop's page. */
  discountRatio?: number;
  /** For analytics. Not persisted, so a resumed order has none. */
  origin?: { shopName: string; proposal: ProposalResult };
};
