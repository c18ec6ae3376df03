import { ShopFeeType } from '@/graphql/schema';

/** The translation section for these fees. Anything but shipping counts as a service fee. */
export const getFeesKind = (type?: ShopFeeType | null) =>
  type === ShopFeeType.ShippingFees ? 'shippingFees' : 'serviceFees';
