import { graphql, type ResultOf } from '@/graphql/graphql';

/** The user's wallets with their balances and expiry dates. */
export const CURRENT_USER_ENDOWMENTS = graphql(`
  query getCurrentUserEndowment {
    authenticatedUser {
      id
      firstName
      endowments {
        id
        ... on Endowment {
          nextExpirationDate
          remainingAmount {
            currency
            value
          }
          wallet {
            priority
            id
            type
            disabledWhenNoBalance
            distributionAvailable
            acceptFunding
            names {
              id
              text
              language
            }
            descriptions {
              id
              text
              language
            }
          }
        }
      }
    }
  }
`);

type User = NonNullable<ResultOf<typeof CURRENT_USER_ENDOWMENTS>['authenticatedUser']>;

export type Endowment = NonNullable<NonNullable<User['endowments']>[number]>;
