import { InMemoryCache, type TypePolicies } from '@apollo/client';

import { possibleTypes } from '@/graphql/schema';

import { pagedCards } from './mergePages';

/** How entities are told apart, and what happens when a second answer knows other things of them. */
const typePolicies: TypePolicies = {
  AuthenticatedUser: {
    fields: {
      endowmentDetail: { keyArgs: ['id'] },
      purchasedCards: pagedCards,
      shippingAddress: { merge: true },
    },
  },
  // They come in the app's language, whether or not a document names it.
  Shop: { fields: { conditions: { keyArgs: ['shopConditionsFilter'] } } },
  PacPerkSituation: { keyFields: ['perk', ['id']] },
  PacRightsOwnerConf: { keyFields: ['orgaId'] },
  PacExtendedProfile: { keyFields: ['orgaId'] },
  PacAdditionalData: { keyFields: ['schema', ['id']] },
  PacPerkUtilisations: { merge: true },
  FranceBilletSsoLink: { keyFields: false },
};

/** A normalised cache that says when something in it may have changed. */
export class GatewayCache extends InMemoryCache {
  onChange?: () => void;

  protected override broadcastWatches(
    ...options: Parameters<InMemoryCache['broadcastWatches']>
  ): void {
    super.broadcastWatches(...options);
    this.onChange?.();
  }
}

export const createCache = (): GatewayCache =>
  new GatewayCache({
    typePolicies,
    possibleTypes: Object.fromEntries(
      Object.entries(possibleTypes).map(([type, members]) => [type, [...members]]),
    ),
  });
