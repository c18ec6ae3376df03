import { graphql } from '@/graphql/graphql';

export const GET_AUTHENTICATED_USER_SAVED_AMOUNT = graphql(`
  query getCurrentUser {
    authenticatedUser {
      id
      savedAmount {
        value
        currency
      }
    }
  }
`);
