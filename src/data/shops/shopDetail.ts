import { graphql, type FragmentOf } from '@/graphql/graphql';

const SHOP_DETAIL = graphql(`
  fragment ShopDetail on Shop {
    id
    name
    soldOutType
    scheduledSoldOutType
    scheduledSoldOutStartDate
    scheduledSoldOutEndDate
    logoDescriptions {
      text
      language
      id
    }
    conditions(language: $language, shopConditionsFilter: FULL) {
      conditionDescriptions {
        iconPath
        description
      }
      title
    }
    conditionAttributes {
      availableInShop
    }
    url
    timesAndPricesMarkdown {
      id
      language
      text
    }
    pictureBlockMobileUrl
    pictureOfferwallDesktopUrl
    minPrice {
      value
      currency
    }
    maxPrice {
      value
      currency
    }
    metaData {
      noStock {
        minDiscount
        extUrl
      }
      identityRequired
    }
    logoUrl
    descriptionsMarkdown {
      id
      text
      language
    }
    purchaseMode
    cardType
    cardTypeWording
  }
`);

/** Everything that the shop's page and a purchase there need. */
export const GET_SHOP_DETAIL = graphql(
  `
    query GetShopDetail($shopIds: [Long!]!, $language: Language) {
      shops(shopIds: $shopIds) {
        id
        ...ShopDetail
      }
    }
  `,
  [SHOP_DETAIL],
);

export type ShopDetail = FragmentOf<typeof SHOP_DETAIL>;
