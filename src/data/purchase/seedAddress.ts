import type { CurrentUser } from '@/core/session';

import type { PurchaseHandlerInfos } from './purchaseHandlerInfos';

type User = Pick<CurrentUser, 'firstName' | 'lastName' | 'phoneNumber' | 'shippingAddress'>;

/** The user's own address as a card's first destination. */
export function seedAddress({
  firstName,
  lastName,
  phoneNumber,
  shippingAddress: address,
}: User): PurchaseHandlerInfos['shippingAddress'] {
  if (!address) return undefined;
  return {
    streetLineOne: address.addressLine1 ?? '',
    streetLineTwo: address.addressLine2,
    country: address.countryIsoCode ?? '',
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    phoneNumber: phoneNumber ?? '',
    zipCode: address.zipCode ?? '',
    city: address.city ?? '',
  };
}
