import { graphql, type FragmentOf, type ResultOf } from '@/graphql/graphql';

const CATEGORY = graphql(`
  fragment OfferWallCategoryFragment on Category {
    id
    names {
      id
      language
      text
    }
    children {
      id
      names {
        id
        language
        text
      }
    }
    shopSuggestion {
      shop {
        id
        name
        pictureOfferwallDesktopUrl
      }
    }
  }
`);

const OFFER_WALL_SHOP = graphql(`
  fragment OfferWallShopFragment on OfferWallShop {
    id
    discountRatio
    shop {
      id
      name
      cardTypeWording
      cardType
      minPrice {
        value
        currency
      }
      maxPrice {
        value
        currency
      }
      pictureBlockMobileUrl
      pictureOfferwallDesktopUrl
      priority
      mobilePriority
      shopCategories {
        id
      }
      keywords
      logoDescriptions {
        id
        text
        language
      }
      novelty
      favorite
      soldOutType
      metaData {
        noStock {
          minDiscount
          extUrl
        }
        identityRequired
      }
      conditionAttributes {
        allAmounts
        availableImmediately
        availableInShop
        availableOnInternet
        availableOnSmartPhone
        cumulativeWithPromotion
      }
    }
  }
`);

const OFFER_WALL = graphql(
  `
    fragment OfferWallFragment on EndowmentDetail {
      id
      categorySuggestions {
        id
      }
      shopSuggestions {
        id
      }
      categories {
        ...OfferWallCategoryFragment
      }
      filteredShops(filter: { mobile: true, pageIndex: 0, pageSize: 9999, sorting: RELEVANCE }) {
        items {
          ...OfferWallShopFragment
        }
      }
      banners(bannerType: MOBILE) {
        __typename
        id
        imageUrl
        order
        ... on ShopBanner {
          category {
            id
          }
          shop {
            id
          }
        }
        ... on CategoryBanner {
          category {
            id
            children {
              id
            }
          }
        }
      }
      sortings
    }
  `,
  [CATEGORY, OFFER_WALL_SHOP],
);

/** One wallet's whole catalogue, in the gateway's order of relevance. */
export const GET_AUTHENTICATED_USER_OFFERWALL = graphql(
  `
    query getAuthenticatedUserWallets($walletId: Long!) {
      authenticatedUser {
        id
        endowmentDetail(id: $walletId) {
          ...OfferWallFragment
        }
      }
    }
  `,
  [OFFER_WALL],
);

/** What employers contribute to the e-tickets of these shops. */
export const GET_AUTHENTICATED_USER_GRANTS = graphql(`
  query getAuthenticatedUserGrants($walletId: Long!, $shopId: [Long!]!) {
    authenticatedUser {
      id
      endowmentDetail(id: $walletId) {
        id
        grants(shopIds: $shopId) {
          id
          endDate
          used
          companyUsed
          fundedAmountPerUser {
            value
            currency
          }
          fundedRatio
          labels {
            id
            text
            language
          }
          limitCount
          organization {
            id
            name
          }
          paidAmountPerUser {
            value
            currency
          }
          limitAmount {
            value
            currency
          }
          remainingAmount {
            value
            currency
          }
          remainingCount
          shops {
            id
          }
        }
      }
    }
  }
`);

export type OfferWall = FragmentOf<typeof OFFER_WALL>;
export type OfferWallShop = FragmentOf<typeof OFFER_WALL_SHOP>;
export type OfferWallCategory = FragmentOf<typeof CATEGORY>;
export type OfferWallBanner = OfferWall['banners'][number];

type GrantsUser = NonNullable<ResultOf<typeof GET_AUTHENTICATED_USER_GRANTS>['authenticatedUser']>;
export type CompanyGrant = NonNullable<GrantsUser['endowmentDetail']>['grants'][number];
