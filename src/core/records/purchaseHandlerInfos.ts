import type { graphql } from '@/graphql/graphql';
import type { SchemaType } from '@/graphql/schemaTypes';

import { createUserRecord } from './createUserRecord';

/** The order as the gateway takes it. Its id is made here, and names the order from then on. */
export type PurchaseRequest = ReturnType<typeof graphql.scalar<'ProposalPurchaseRequest'>>;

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

/** What the steps of a purchase have gathered so far. */
export type PurchaseHandlerInfos = {
  shop?: SchemaType<'Shop'>;
  endowment?: SchemaType<'Endowment'>;
  labelStockSelected?: LabelStockSelected[];
  shippingAddress?: SchemaType<'GiftAddress'>;
  preferredScheme?: string;
  creditCardData?: CreditCardData;
  creditCardId?: number;
  nominativeForms?: NominativeFormsInputsProps[];
  proposal?: SchemaType<'ProposalResult'>;
  purchaseRequest?: PurchaseRequest;
};

export const initialPurchaseHandlerInfos: PurchaseHandlerInfos = {};

export const purchaseHandlerInfosVar = createUserRecord(initialPurchaseHandlerInfos);
