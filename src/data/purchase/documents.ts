import { graphql, type FragmentOf, type ResultOf } from '@/graphql/graphql';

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

const LABEL_STOCK = graphql(`
  fragment ShopLabelStock on ShopLabelStock {
    label {
      id
      code
      titles {
        id
        language
        text
      }
    }
    price {
      value
      currency
    }
    quantity
  }
`);

/** What a shop sells by quantity, and how many of each it has left. */
export const GET_LABEL_STOCKS = graphql(
  `
    query GetLabelStocks($shopId: Long!) {
      labelStocks(shopId: $shopId) {
        __typename
        ...ShopLabelStock
      }
    }
  `,
  [LABEL_STOCK],
);

/** The key for tokenizing cards, the limits for sharing, and the countries that cards ship to. */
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

export type ProposalsResponse = NonNullable<ResultOf<typeof GET_PROPOSALS>['proposals']>;
export type ProposalResult = NonNullable<ProposalsResponse['proposals']>[number];
export type LabelStock = FragmentOf<typeof LABEL_STOCK>;
