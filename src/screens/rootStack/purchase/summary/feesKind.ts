import { ShopFeeType } from '@/graphql/schema';

/** The section of texts about such fees; whatever is not for the delivery is for the service. */
export const getFeesKind = (type?: ShopFeeType | null) =>
  type === ShopFeeType.ShippingFees ? 'shippingFees' : 'serviceFees';
