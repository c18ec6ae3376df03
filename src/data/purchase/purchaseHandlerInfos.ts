import { createUserVar } from '@/core/state';

import type { ShopDetail } from '../shops';
import type { Endowment } from '../wallets';
import type { LabelStock, ProposalResult } from './documents';
import type { ProposalRequest } from './fetchProposals';
import type { PurchaseRequest } from './order';

/** The catalogue of a ticket office returns fewer fields than the shop's own page. */
export type PurchaseShop = Pick<ShopDetail, 'id' | 'name'> & Partial<ShopDetail>;

export type LabelStockSelected = { labelStock: LabelStock; quantity: string };

/** A new bank card, to be exchanged for a token. Keep it in memory and out of every log. */
export type CreditCardData = {
  pan: string;
  expiryMonth: string;
  expiryYear: string;
  cvv: string;
  saveCard: boolean;
};

/** A new card as scanned by the camera, to prefill the form. Keep it in memory as well. */
export type ScannedCard = {
  pan: string;
  /** "MM/YY", or empty. */
  expirationDate: string;
};

export type NominativeFormsInputsProps = {
  index: number;
  labelId: string;
  inputCardOwner: { civility: string; firstName: string; lastName: string };
};

/** What the steps of a purchase have collected so far. The summary builds the order from it. */
export type PurchaseHandlerInfos = {
  shop?: PurchaseShop;
  endowment?: Endowment;
  labelStockSelected?: LabelStockSelected[];
  shippingAddress?: NonNullable<PurchaseRequest['shippingAddress']>;
  scannedCard?: ScannedCard;
  creditCardData?: CreditCardData;
  nominativeForms?: NominativeFormsInputsProps[];
  proposal?: ProposalResult;
  /** The request behind `proposal`. Sent again before money is spent, in case the price changed. */
  proposalRequest?: ProposalRequest;
  /** The last request built from this record. It keeps its id until it changes or fails. */
  purchaseRequest?: PurchaseRequest;
};

export const initialPurchaseHandlerInfos: PurchaseHandlerInfos = {};

export const purchaseHandlerInfosVar = createUserVar(initialPurchaseHandlerInfos);

/** Shallow merge: nested records and lists are replaced as a whole. */
export function setPurchaseInfos(changes: Partial<PurchaseHandlerInfos>) {
  purchaseHandlerInfosVar({ ...purchaseHandlerInfosVar(), ...changes });
}

export function cleanPurchase() {
  purchaseHandlerInfosVar({ ...initialPurchaseHandlerInfos });
}
