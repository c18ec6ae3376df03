import { graphql, type ResultOf } from '@/graphql/graphql';

/** What an order would cost, and who would pay which part of it. */
export const GET_PROPOSALS = graphql(`
  query GetProposals($request: ProposalRequest!) {
    proposals(request: $request) {
      error {
        title
        content
      }
      proposals {
        articles {
          code
          facialPrice {
            value
            currency
          }
          discountRatio
          discountAmount {
            value
            currency
          }
          unitPrice {
            value
            currency
          }
        }
        cardCombinationType
        shopFee {
          type
          amount {
            value
            currency
          }
          freeForBeneficiary
          shippingMode
          billingMode
        }
        totalAmount {
          value
          currency
        }
        totalDiscountAmount {
          value
          currency
        }
        totalEndowment {
          value
          currency
        }
        upsellAmount {
          value
          currency
        }
        totalFacialAmount {
          value
          currency
        }
        totalFeesAmount {
          value
          currency
        }
        totalFundedAmount {
          value
          currency
        }
        upsellPossible
        canSaveCreditCard
      }
    }
  }
`);

/** The key that cards are tokenized with, the bounds of shared amounts, and where cards are sent. */
export const GIFT_CONFIGURATION = graphql(`
  query giftConfiguration {
    giftConfiguration {
      checkoutPublicKey
      sharing {
        maximumAmount {
          value
          currency
        }
        minimumAmount {
          value
          currency
        }
      }
      shippingCountriesIso3
    }
  }
`);

export type ProposalsAnswer = NonNullable<ResultOf<typeof GET_PROPOSALS>['proposals']>;
export type ProposalResult = NonNullable<ProposalsAnswer['proposals']>[number];
