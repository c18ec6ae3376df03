import type { ComponentType } from 'react';

import type { StackHeaderProps } from '@/shared/headers';
import type { RootRoutes, RouteTable } from '@/shared/routes';

import { MySubventionRequestAmountScreen } from './amount/MySubventionRequestAmountScreen';
import { MySubventionRequestReimbursementAmountScreen } from './amount/MySubventionRequestReimbursementAmountScreen';
import { RibFormScreen } from './bankDetails/RibFormScreen';
import { MySubventionStripePaymentScreen } from './payment/MySubventionStripePaymentScreen';
import { StepHeader } from './steps/StepHeader';
import { MySubventionRequestAttachmentScreen } from './submission/MySubventionRequestAttachmentScreen';
import { MySubventionRequestCommentScreen } from './submission/MySubventionRequestCommentScreen';
import { MySubventionRequestSummaryScreen } from './summary/MySubventionRequestSummaryScreen';
import { MySubventionRequestTicketingScreen } from './tickets/MySubventionRequestTicketingScreen';
import { MySubventionAncvAddressScreen } from './vouchers/MySubventionAncvAddressScreen';
import { MySubventionAncvContactScreen } from './vouchers/MySubventionAncvContactScreen';
import { MySubventionAncvRequestConnectScreen } from './vouchers/MySubventionAncvRequestConnectScreen';
import { MySubventionAncvRequestPaperScreen } from './vouchers/MySubventionAncvRequestPaperScreen';

export type BankDetailsParams = {
  /** Replaces existing bank details. */
  fromEditCta?: boolean;
  /** Opened from a grant that needs bank details. */
  isGestion?: boolean;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      RibForm: BankDetailsParams | undefined;
    }
  }
}

/** The steps share the record `subventionRequestHandlerInfosVar` instead of passing params. */
export type RequestStepsParams = {
  MySubventionRequestAmount: undefined;
  MySubventionAncvRequestPaper: undefined;
  MySubventionAncvRequestConnect: undefined;
  MySubventionAncvContact: undefined;
  MySubventionAncvAddress: undefined;
  MySubventionRequestReimbursementAmount: undefined;
  MySubventionRequestAttachment: undefined;
  MySubventionRequestComment: undefined;
  MySubventionRequestTicketing: undefined;
  MySubventionRequestSummary: undefined;
  RibForm: BankDetailsParams | undefined;
  /** The page on which the user pays their share, and the grant that it is for. */
  MySubventionStripePayment: {
    paymentUrl: string;
    requestId: string;
    situationId: string;
    organizationId: string;
  };
};

const step = (screen: () => ComponentType) => ({
  screen,
  title: 'mySubventionRequestHeader.title' as const,
  header: (props: StackHeaderProps) => <StepHeader {...props} />,
});

const bankDetailsForm = { screen: () => RibFormScreen, title: 'ribFormScreen.title' } as const;

/** The grant request flow, from the amount to the payment. */
export const requestSteps: RouteTable<RequestStepsParams> = {
  MySubventionRequestAmount: step(() => MySubventionRequestAmountScreen),
  MySubventionAncvRequestPaper: step(() => MySubventionAncvRequestPaperScreen),
  MySubventionAncvRequestConnect: step(() => MySubventionAncvRequestConnectScreen),
  MySubventionAncvContact: step(() => MySubventionAncvContactScreen),
  MySubventionAncvAddress: step(() => MySubventionAncvAddressScreen),
  MySubventionRequestReimbursementAmount: step(() => MySubventionRequestReimbursementAmountScreen),
  MySubventionRequestAttachment: step(() => MySubventionRequestAttachmentScreen),
  MySubventionRequestComment: step(() => MySubventionRequestCommentScreen),
  MySubventionRequestTicketing: step(() => MySubventionRequestTicketingScreen),
  MySubventionRequestSummary: step(() => MySubventionRequestSummaryScreen),
  RibForm: bankDetailsForm,
  MySubventionStripePayment: { screen: () => MySubventionStripePaymentScreen, header: 'none' },
};

/** The same form in the root stack, for the account's screens. */
export const bankDetailsRoutes: RootRoutes = { RibForm: bankDetailsForm };
