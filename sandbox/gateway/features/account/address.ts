import type { Account } from '../../ledger/account.ts';

export const addressIdOf = ({ personId }: Account) => `address-${personId}`;

export function shippingAddress(account: Account) {
  const { address } = account;
  if (!address) return null;
  return {
    id: addressIdOf(account),
    label: address.label,
    recipient: [address.firstName, address.lastName].filter(Boolean).join(' '),
    addressLine1: address.streetLineOne,
    addressLine2: address.streetLineTwo,
    zipCode: address.zipCode,
    city: address.city,
    countryIsoCode: address.country,
  };
}

export type AddressPatch = {
  shippingAddress: {
    label?: string | null;
    recipient?: string | null;
    addressLine1?: string | null;
    addressLine2?: string | null;
    zipCode?: string | null;
    city?: string | null;
    countryIsoCode?: string | null;
  };
};

/** Creates or replaces the account's only address. */
export function saveAddress(account: Account, { shippingAddress: address }: AddressPatch) {
  const [firstName, ...lastNames] = (address.recipient ?? '').split(' ');
  account.address = {
    label: address.label ?? '',
    firstName,
    lastName: lastNames.join(' '),
    streetLineOne: address.addressLine1,
    streetLineTwo: address.addressLine2,
    zipCode: address.zipCode,
    city: address.city,
    country: address.countryIsoCode,
    phoneNumber: account.phoneNumber,
  };
}
