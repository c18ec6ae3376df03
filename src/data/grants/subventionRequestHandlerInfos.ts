import { useReactiveVar } from '@apollo/client/react';

import type { UploadFile } from '@/core/gateway';
import { createUserRecord } from '@/core/records';
import type {
  PacPerkAncvDeliveryPoint,
  PacPerkAncvType,
  PacPerkType,
  PacPerkUtilisationAncvPaperDomicileAddressCountry,
} from '@/graphql/schema';

import type { PastRequest, Segment } from './types';

type Money = { value: string; currency: string };

export type AddressData = {
  city?: string;
  address?: string;
  postalCode?: string;
  additionalAddress?: string;
  country?: PacPerkUtilisationAncvPaperDomicileAddressCountry;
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
  type?: PacPerkType | null;
  /** What is left for whom the request is for. */
  amount?: Money | null;
  /** The child that the request is for; null for the household. */
  roUuid?: string | null;
  comment?: string;
  perkUuid?: string;
  orgaUuid?: string;
  ancvType?: PacPerkAncvType | null;
  segmentId?: string;
  stockLimit?: number | null;
  /** The share that is refunded, as a fraction. */
  percentage?: number | null;
  multiUsage?: boolean | null;
  maxQuantity?: number | null;
  paymentRule?: Segment['paymentRule'];
  needAttachment?: boolean | null;
  remainingStock?: number | null;
  attachmentName?: string | null;
  /** What the user asks for. */
  amountSelected?: Money;
  numberOfTickets?: number;
  /** Formatted for display, as is `reimbursedMaxAmount`. */
  reimbursedAmount?: string;
  ancvDeliveryPoint?: PacPerkAncvDeliveryPoint | null;
  needOnlinePayment?: boolean | null;
  reimbursementRule?: ReimbursementRule | null;
  reimbursedMaxAmount?: string;
  /** Tickets that may still be asked for. */
  remainingAmountValue?: number | null;
  ancvPaperDistribution?: AncvPaperDistribution;
  ancvConnectContactData?: AncvConnectData;
  selectedPerkUtilisation?: PastRequest;
  ancvPaperDomicileAddress?: AddressData;
};

type ReimbursementRule = NonNullable<Segment['benefitRules']>['reimbursementRule'];

export const initialSubventionRequestHandlerInfos: SubventionRequestHandlerInfos = { files: [] };

/** Absent after a reset. */
export const subventionRequestHandlerInfosVar = createUserRecord<
  SubventionRequestHandlerInfos | undefined
>(initialSubventionRequestHandlerInfos);

/** Overwrites the given fields; a nested record is replaced whole. */
function setSubventionRequestHandlerInfos(changes: SubventionRequestHandlerInfos) {
  subventionRequestHandlerInfosVar({ ...subventionRequestHandlerInfosVar(), ...changes });
}

function resetSubventionRequestHandlerInfos() {
  subventionRequestHandlerInfosVar(undefined);
}

export function useSubventionRequestHandlerInfos() {
  return {
    subventionRequestHandlerInfos: useReactiveVar(subventionRequestHandlerInfosVar),
    setSubventionRequestHandlerInfos,
    resetSubventionRequestHandlerInfos,
  };
}
