import { graphql } from '@/graphql/graphql';

export const REGISTER_DEVICE = graphql(`
  mutation registerDevice(
    $product: Product!
    $deviceToken: String!
    $locale: String!
    $timezone: String!
  ) {
    registerDevice(
      input: { product: $product, deviceToken: $deviceToken, locale: $locale, timezone: $timezone }
    )
  }
`);

export const UNREGISTER_DEVICE = graphql(`
  mutation unregisterDevice($product: Product!, $deviceToken: String!) {
    unregisterDevice(input: { product: $product, deviceToken: $deviceToken })
  }
`);

export const RESET_BADGE_COUNT_IOS = graphql(`
  mutation resetBadgeCountIOS($product: Product!) {
    resetBadgeCountIOS(input: { product: $product })
  }
`);
