import { ComingSoonScreen } from '@/shared/components';
import type { RouteTable } from '@/shared/routes';

/** The steps read and fill the record of the request in progress; none takes parameters. */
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
  RibForm: { isGestion?: boolean } | undefined;
  MySubventionStripePayment: { paymentUrl: string };
};

const comingSoon = {
  screen: () => ComingSoonScreen,
  title: 'mySubventionRequestHeader.title',
} as const;

/** Asking for a grant, from the amount to the payment. */
export const requestSteps: RouteTable<RequestStepsParams> = {
  MySubventionRequestAmount: comingSoon,
  MySubventionAncvRequestPaper: comingSoon,
  MySubventionAncvRequestConnect: comingSoon,
  MySubventionAncvContact: comingSoon,
  MySubventionAncvAddress: comingSoon,
  MySubventionRequestReimbursementAmount: comingSoon,
  MySubventionRequestAttachment: comingSoon,
  MySubventionRequestComment: comingSoon,
  MySubventionRequestTicketing: comingSoon,
  MySubventionRequestSummary: comingSoon,
  RibForm: { ...comingSoon, title: 'ribFormScreen.title' },
  MySubventionStripePayment: comingSoon,
};
