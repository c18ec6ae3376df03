import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { CURRENT_USER, type CurrentUser } from '@/core/session';
import { graphql } from '@/graphql/graphql';

export const UPDATE_PERSONAL_USER_SHIPPING_ADDRESS = graphql(`
  mutation updateSelfPersonalShippingAddress(
    $patch: UpdateCreateAuthenticatedUserAddressesRequest!
  ) {
    updateCreateAuthenticatedUserBillingAndShippingAddress(patch: $patch) {
      id
      shippingAddress {
        id
        addressLine1
        addressLine2
        city
        countryIsoCode
        label
        recipient
        zipCode
      }
    }
  }
`);

/** The one address to which the user has things sent. */
export type ShippingAddress = NonNullable<CurrentUser['shippingAddress']>;

/** Adds the user's address, or replaces it; gives the user as they are now. */
export async function saveShippingAddress(
  client: ApolloClient,
  shippingAddress: Omit<ShippingAddress, 'id'>,
) {
  const { updateCreateAuthenticatedUserBillingAndShippingAddress: user } = await mutate(
    client,
    UPDATE_PERSONAL_USER_SHIPPING_ADDRESS,
    { patch: { shippingAddress } },
  );
  if (!user?.shippingAddress) throw new RefusedError('The address did not come back');
  await refresh(client, CURRENT_USER);
  return user;
}
