import { createUserRecord } from '@/core/records';

import type { ShopDetail } from '../shops';
import type { Endowment } from '../wallets';
import type { ProposalRequest } from './askProposals';
import type { LabelStock, ProposalResult } from './documents';
import type { PurchaseRequest } from './order';

/** A ticket office's catalogue tells less of a shop than the shop's own page. */
export type PurchaseShop = Pick<ShopDetail, 'id' | 'name'> & Partial<ShopDetail>;

export type LabelStockSelected = { labelStock: LabelStock; quantity: string };

/** A new bank card on its way to the tokenizer. It stays in memory and out of every log. */
export type CreditCardData = {
  pan: string;
  expiryMonth: string;
  expiryYear: string;
  cvv: string;
  saveCard: boolean;
};

/** What the camera has read of a new card, on its way into the form. It stays in memory too. */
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

/** What the steps of a purchase have gathered so far, for the order that the summary makes of it. */
export type PurchaseHandlerInfos = {
  shop?: PurchaseShop;
  endowment?: Endowment;
  labelStockSelected?: LabelStockSelected[];
  shippingAddress?: NonNullable<PurchaseRequest['shippingAddress']>;
  scannedCard?: ScannedCard;
  creditCardData?: CreditCardData;
  nominativeForms?: NominativeFormsInputsProps[];
  proposal?: ProposalResult;
  /** What the proposal answers: it is asked once more before money is spent. */
  proposalRequest?: ProposalRequest;
  /** The last that was made of all this. Made again, it keeps its id until it has failed. */
  purchaseRequest?: PurchaseRequest;
};

export const initialPurchaseHandlerInfos: PurchaseHandlerInfos = {};

export const purchaseHandlerInfosVar = createUserRecord(initialPurchaseHandlerInfos);

/** Overwrites the given fields; a nested record or list is replaced whole. */
export function setPurchaseInfos(changes: Partial<PurchaseHandlerInfos>) {
  purchaseHandlerInfosVar({ ...purchaseHandlerInfosVar(), ...changes });
}

export function cleanPurchase() {
  purchaseHandlerInfosVar({ ...initialPurchaseHandlerInfos });
}
