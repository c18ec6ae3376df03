import { createUserRecord } from '@/core/records';
import type { SchemaType } from '@/graphql/schemaTypes';

import type { ProposalResult } from './documents';
import type { PurchaseRequest } from './order';

export type LabelStockSelected = {
  labelStock?: SchemaType<'ShopLabelStock'>;
  quantity?: string;
};

/** A new bank card on its way to the tokenizer. It stays in memory and out of every log. */
export type CreditCardData = {
  pan: string;
  expiryMonth: string;
  expiryYear: string;
  cvv: string;
  saveCard: boolean;
};

export type NominativeFormsInputsProps = {
  index: number;
  labelId: string;
  inputCardOwner?: SchemaType<'CardOwner'>;
};

/** What the steps of a purchase have gathered so far, for the order that the summary makes of it. */
export type PurchaseHandlerInfos = {
  shop?: SchemaType<'Shop'>;
  endowment?: SchemaType<'Endowment'>;
  labelStockSelected?: LabelStockSelected[];
  shippingAddress?: NonNullable<PurchaseRequest['shippingAddress']>;
  creditCardData?: CreditCardData;
  nominativeForms?: NominativeFormsInputsProps[];
  proposal?: ProposalResult;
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
