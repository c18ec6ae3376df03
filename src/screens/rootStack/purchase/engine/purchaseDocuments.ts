import { graphql, type VariablesOf } from '@/graphql/graphql';

const ASYNC_PURCHASE_RESULT = graphql(`
  fragment AsyncPurchaseResultFragment on PurchaseResult {
    __typename
    ... on GiftError {
      message
      code
    }
    ... on PurchaseResponse {
      cartUuid
    }
  }
`);

/** For orders that the wallet covers entirely. */
export const ASYNC_PURCHASE = graphql(
  `
    mutation asyncPurchase($request: ProposalPurchaseRequest!) {
      proposalPurchase(request: $request) {
        ...AsyncPurchaseResultFragment
      }
    }
  `,
  [ASYNC_PURCHASE_RESULT],
);

/** For orders that a bank card pays, at least in part. */
export const MAKE_PAYMENT_WITH_CARD = graphql(`
  mutation makePaymentWithCard($request: BeneficiaryPaymentRequest!) {
    beneficiaryPayment(request: $request) {
      hostedPaymentUrl
      paid
      paymentId
    }
  }
`);

export const PURCHASE_STATUS = graphql(`
  query purchaseStatus($cartUuid: ID!) {
    purchaseStatus(cartUuid: $cartUuid) {
      error {
        code
        message
      }
      status
    }
  }
`);

export type PaymentRequest = VariablesOf<typeof MAKE_PAYMENT_WITH_CARD>['request'];
