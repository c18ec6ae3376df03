import { graphql, type ResultOf } from '@/graphql/graphql';

/** How complete the user's profile is at each employer, and what waits for a review there. */
export const PROFILE_STATE_INFORMATION = graphql(`
  query GetAllAdditionalData {
    authenticatedUser {
      id
      extendedProfiles {
        orgaId
        userEpCompletionRate {
          __typename
          ... on GestionError {
            errorCodes
          }
          ... on PacUserEpCompletionRateResponse {
            completionRate
          }
        }
        adCurrentRequest {
          id
        }
      }
    }
  }
`);

type User = NonNullable<ResultOf<typeof PROFILE_STATE_INFORMATION>['authenticatedUser']>;

export type ExtendedProfiles = User['extendedProfiles'];
