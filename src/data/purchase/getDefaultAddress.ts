import type { CurrentUser } from '@/core/session';

import type { PurchaseHandlerInfos } from './purchaseHandlerInfos';

type User = Pick<CurrentUser, 'firstName' | 'lastName' | 'phoneNumber' | 'shippingAddress'>;

/** Prefills a card's shipping address with the user's own. */
export function getDefaultAddress({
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
