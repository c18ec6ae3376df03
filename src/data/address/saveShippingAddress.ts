import {
  fetchLatest,
  matches,
  mutateIdempotently,
  refresh,
  type MutationClient,
} from '@/core/gateway';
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

/** The user's only shipping address. */
export type ShippingAddress = NonNullable<CurrentUser['shippingAddress']>;

/** Creates or replaces the user's shipping address and returns the updated user. */
export async function saveShippingAddress(
  client: MutationClient,
  shippingAddress: Omit<ShippingAddress, 'id'>,
) {
  const user = await mutateIdempotently(
    client,
    UPDATE_PERSONAL_USER_SHIPPING_ADDRESS,
    { patch: { shippingAddress } },
    {
      done: ({ updateCreateAuthenticatedUserBillingAndShippingAddress: saved }) =>
        saved?.shippingAddress && saved,
      find: async () => {
        const current = (await fetchLatest(client, CURRENT_USER))?.authenticatedUser;
        return matches(current?.shippingAddress, shippingAddress) && current;
      },
    },
  );
  await refresh(client, CURRENT_USER);
  return user;
}
