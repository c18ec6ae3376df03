import type { SchemaType } from '@/graphql/schemaTypes';

import type { UploadFile } from '../gateway/UploadFile';
import { createUserRecord } from './createUserRecord';

export type AddressData = {
  city?: string;
  address?: string;
  postalCode?: string;
  additionalAddress?: string;
  country?: SchemaType<'PacPerkUtilisationAncvPaperDomicileAddressCountry'>;
};

/** How many paper holiday vouchers of each face value. */
export type AncvPaperDistribution = {
  denomination10?: number;
  denomination20?: number;
  denomination25?: number;
  denomination50?: number;
};

export type AncvConnectData = { email?: string; phone?: string };

/** The grant request in progress, or the past one whose recap is shown. */
export type SubventionRequestHandlerInfos = {
  files?: readonly UploadFile[];
  type?: SchemaType<'PacPerkType'>;
  amount?: SchemaType<'Money'>;
  /** The child that the request is for; null for the household. */
  roUuid?: string | null;
  comment?: string;
  perkUuid?: string;
  orgaUuid?: string;
  ancvType?: SchemaType<'PacPerkAncvType'>;
  segmentId?: string;
  stockLimit?: number;
  percentage?: number;
  multiUsage?: boolean;
  maxQuantity?: number;
  paymentRule?: SchemaType<'PacPaymentRule'>;
  needAttachment?: boolean;
  remainingStock?: number;
  attachmentName?: string;
  amountSelected?: SchemaType<'Money'>;
  numberOfTickets?: number;
  /** Formatted for display, as is `reimbursedMaxAmount`. */
  reimbursedAmount?: string;
  ancvDeliveryPoint?: SchemaType<'PacPerkAncvDeliveryPoint'>;
  needOnlinePayment?: boolean;
  reimbursementRule?: SchemaType<'PacReimbursementRule'>;
  reimbursedMaxAmount?: string;
  remainingAmountValue?: number;
  ancvPaperDistribution?: AncvPaperDistribution;
  ancvConnectContactData?: AncvConnectData;
  selectedPerkUtilisation?: SchemaType<'PacPerkUtilisation'>;
  ancvPaperDomicileAddress?: AddressData;
};

export const initialSubventionRequestHandlerInfos: SubventionRequestHandlerInfos = { files: [] };

export const subventionRequestHandlerInfosVar = createUserRecord<
  SubventionRequestHandlerInfos | undefined
>(initialSubventionRequestHandlerInfos);
