import { graphql } from '@/graphql/graphql';

/** URL of the ticketing partner's site that signs the user in there. */
export const GET_FRANCE_BILLET_SSO_LINK = graphql(`
  query GetFranceBilletSsoLink($path: String) {
    authenticatedUser {
      id
      franceBilletSsoLink(path: $path) {
        ... on FranceBilletSsoLink {
          url
        }
      }
    }
  }
`);
