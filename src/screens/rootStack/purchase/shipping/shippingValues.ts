import type { PurchaseHandlerInfos } from '@/data/purchase';
import {
  joinPhoneNumber,
  splitPhoneNumber,
  type AddressValues,
  type CountryCode,
  type PhoneValues,
} from '@/shared/form';

/** Form values for the recipient and the address. */
export type ShippingValues = AddressValues & PhoneValues & { firstName: string; lastName: string };

type GiftAddress = PurchaseHandlerInfos['shippingAddress'];

export const toShippingValues = (
  address: GiftAddress,
  countries: readonly CountryCode[],
): ShippingValues => ({
  lastName: address?.lastName ?? '',
  firstName: address?.firstName ?? '',
  addressLine1: address?.streetLineOne ?? '',
  addressLine2: address?.streetLineTwo ?? '',
  zipCode: address?.zipCode ?? '',
  city: address?.city ?? '',
  country: address?.country ?? '',
  ...splitPhoneNumber(address?.phoneNumber, countries),
});

export const toGiftAddress = (values: ShippingValues): NonNullable<GiftAddress> => ({
  streetLineOne: values.addressLine1,
  streetLineTwo: values.addressLine2,
  country: values.country,
  firstName: values.firstName,
  lastName: values.lastName,
  phoneNumber: joinPhoneNumber(values),
  zipCode: values.zipCode,
  city: values.city,
});
