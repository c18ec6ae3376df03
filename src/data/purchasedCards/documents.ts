import { graphql, type FragmentOf, type ResultOf } from '@/graphql/graphql';

const SHOP = graphql(`
  fragment Shop on Shop {
    id
    name
    helpUrl
    pictureOfferwallDesktopUrl
    pictureBlockMobileUrl
    voucherMobileAppEnabled
    conditionAttributes {
      availableOnInternet
      availableInShop
      availableImmediately
      availableOnSmartPhone
      cumulativeWithPromotion
      allAmounts
    }
    url
    conditions(language: $language, shopConditionsFilter: FULL) {
      conditionDescriptions {
        iconPath
        description
      }
      title
    }
  }
`);

const STANDARD_CARD = graphql(`
  fragment PurchasedStandardCard on StandardCard {
    id
    locationUrlDownloadable
    partnership
    codes {
      primary
      secondary
    }
    usages {
      upsellAmount {
        currency
        value
      }
    }
    shopLabel {
      id
      titles {
        id
        text
        language
      }
    }
  }
`);

const MULTI_SHOP_CARD = graphql(`
  fragment PurchasedMultiShopsCard on CardMultiShop {
    id
    shippingAddress {
      id
      firstName
      lastName
      streetLineOne
      streetLineTwo
      zipCode
      state
      city
      corporateName
      phoneNumber
      country
    }
    details {
      initialAmount {
        currency
        value
      }
      pin
      publicToken
      cardHashedNumber
    }
    balance {
      authorizedBalanceAmount {
        currency
        value
      }
      authorizationsAmount {
        currency
        value
      }
      currentBalanceAmount {
        currency
        value
      }
      calculationDate
    }
    price {
      currency
      value
    }
    oppositionDate
    expirationDate
    expeditionDate
    activationDate
    shippingFunded
  }
`);

/** One page of the cards that the user has bought. */
export const PURCHASED_CARDS = graphql(
  `
    query purchasedCards($request: PageRequest!, $specs: String, $language: Language) {
      authenticatedUser {
        id
        purchasedCards(request: $request, specs: $specs) {
          items {
            id
            type
            cancellationDate
            consumptionDate
            expirationDate
            shop {
              id
              ...Shop
            }
            price {
              currency
              value
            }
            ...PurchasedStandardCard
            ...PurchasedMultiShopsCard
          }
          totalItems
          index
        }
      }
    }
  `,
  [SHOP, STANDARD_CARD, MULTI_SHOP_CARD],
);

export const SINGLE_PURCHASED_CARD = graphql(
  `
    query PurchasedCard($cardId: Long!, $beneficiaryId: ID!) {
      purchasedCard(cardId: $cardId, beneficiaryId: $beneficiaryId) {
        id
        ... on CardMultiShop {
          shop {
            id
            name
            helpUrl
            pictureBlockMobileUrl
            pictureOfferwallDesktopUrl
          }
          expirationDate
          type
          ...PurchasedMultiShopsCard
        }
      }
    }
  `,
  [MULTI_SHOP_CARD],
);

/** Archives a card (`consumed`) or puts it back among the active ones. */
export const SWITCH_CONSUMED_CARD = graphql(`
  mutation switchConsumedCard($cardId: Long!, $userId: ID!, $consumed: Boolean!) {
    switchConsumed(consumed: $consumed, cardId: $cardId, beneficiaryId: $userId) {
      code
      message
    }
  }
`);

type CardPage = NonNullable<
  NonNullable<ResultOf<typeof PURCHASED_CARDS>['authenticatedUser']>['purchasedCards']
>;
type AnyCard = CardPage['items'][number];

/** A card of either type. Fields that only one type has are optional. */
export type PurchasedCard = Pick<AnyCard, 'id' | 'type' | 'price'> &
  Partial<AnyCard & FragmentOf<typeof STANDARD_CARD> & FragmentOf<typeof MULTI_SHOP_CARD>>;
