import type { UploadFile } from '@/core/gateway';
import { createUserVar } from '@/core/state';
import type {
  PacPerkAncvDeliveryPoint,
  PacPerkAncvType,
  PacPerkType,
  PacPerkUtilisationAncvPaperDomicileAddressCountry,
} from '@/graphql/schema';

import type { Segment } from './types';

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

/** Known when a request starts. No field is optional, so that no entry point can forget one. */
export type RequestStart = {
  type: PacPerkType | null;
  perkUuid: string;
  orgaUuid: string;
  /** The child that the request is for; null for the household. */
  roUuid: string | null;
  /** What the child or the household has left. */
  amount: Money;
  /** How much they had already used when the request started. */
  used: number | undefined;
  /** Tickets that can still be requested. */
  remainingAmountValue: number | null | undefined;
  remainingStock: number | null;
  stockLimit: number | null;
  maxQuantity: number | null;
  multiUsage: boolean | null;
  segmentId: string | undefined;
  paymentRule: Segment['paymentRule'] | undefined;
  needOnlinePayment: boolean | null;
  needAttachment: boolean | null | undefined;
  attachmentName: string | null | undefined;
  ancvType: PacPerkAncvType | null;
  ancvDeliveryPoint: PacPerkAncvDeliveryPoint | null;
  /** The share that is refunded, as a fraction. */
  percentage: number | null | undefined;
  /** Formatted for display. */
  reimbursedMaxAmount: string;
};

/** Filled in by the user, step by step. */
type RequestAnswers = {
  amountSelected: Money;
  numberOfTickets: number;
  files: readonly UploadFile[];
  comment: string;
  ancvPaperDistribution: AncvPaperDistribution;
  ancvConnectContactData: AncvConnectData;
  ancvPaperDomicileAddress: AddressData;
};

/** A grant request in progress. */
export type SubventionRequestHandlerInfos = Partial<RequestStart & RequestAnswers>;

/**
 * Passes a request from one step to the next. Each step keeps a copy, since another request may
 * start before this one is sent. Undefined if none is in progress.
 */
export const subventionRequestHandlerInfosVar = createUserVar<
  SubventionRequestHandlerInfos | undefined
>(undefined);
