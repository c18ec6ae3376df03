import { parse } from 'graphql';

import { initGraphQLCache } from './initGraphQLCache';

const segment = {
  __typename: 'PacPerkSegment',
  uuid: 'bakers',
  name: 'Bakers',
  needAttachment: true,
};
const request = { __typename: 'PacPerkUtilisation', uuid: 'trip', status: 'NEW', quantity: 2 };

const response = {
  authenticatedUser: {
    __typename: 'AuthenticatedUser',
    id: 'ana',
    extendedProfiles: ['bakery', 'bank'].map((orgaId) => ({
      __typename: 'PacUserExtendedProfileBenef',
      orgaId,
      userId: 'ana',
      adCurrentRequest: null,
    })),
  },
  situation: {
    __typename: 'PacPerkSituation',
    perk: {
      __typename: 'PacPerk',
      id: 'holiday',
      utilisation: { __typename: 'PacPerkUtilisations', utilisations: [request] },
    },
    perChild: {
      __typename: 'PacPerkChildrenSituation',
      children: [{ __typename: 'PacPerkRoSituation', eligibleSegments: [segment] }],
    },
  },
  shop: {
    __typename: 'Shop',
    id: '1',
    conditionAttributes: {
      __typename: 'ShopConditionAttributes',
      allAmounts: true,
      availableInShop: true,
    },
  },
};

test.each([
  {
    of: 'employer profiles',
    list: 'authenticatedUser { id extendedProfiles { orgaId userId } }',
    detail: 'authenticatedUser { id extendedProfiles { orgaId adCurrentRequest } }',
  },
  {
    of: 'grant requests',
    list: 'situation { perk { id utilisation { utilisations { uuid status } } } }',
    detail: 'situation { perk { id utilisation { utilisations { uuid quantity } } } }',
  },
  {
    of: "a child's grant segments",
    list: 'situation { perk { id } perChild { children { eligibleSegments { uuid name } } } }',
    detail:
      'situation { perk { id } perChild { children { eligibleSegments { uuid needAttachment } } } }',
  },
  {
    of: "a shop's conditions",
    list: 'shop { id conditionAttributes { allAmounts availableInShop } }',
    detail: 'shop { id conditionAttributes { availableInShop } }',
  },
])('merges queries that select different fields of $of', ({ list, detail }) => {
  const cache = initGraphQLCache();
  const [first, second] = [parse(`{ ${list} }`), parse(`{ ${detail} }`)];
  cache.writeQuery({ query: first, data: response });
  cache.writeQuery({ query: second, data: response });
  expect(cache.readQuery({ query: first })).not.toBeNull();
});
