import { graphql, type ResultOf } from '@/graphql/graphql';

/** The amounts that the user has received and shared. */
export const GET_USER_DISTRIBUTION = graphql(`
  query Distributions($request: PageRequest!, $shareableOnly: Boolean = false) {
    authenticatedUser {
      id
      sharedDistributions(request: $request) {
        index
        items {
          __typename
          id
          amount {
            currency
            value
          }
          receiver {
            id
            email
            lastName
            firstName
          }
          cancellationDate
          creationDate
          endDate
          walletName
          walletType
          canBeCancelled
        }
      }
      dpsAssignedCredits(page: $request) {
        index
        totalItems
        totalPages
        items {
          __typename
          id
          name
          benefit
          startDate
          endDate
          receivedAmount {
            value
            currency
          }
          remainingAmount {
            value
            currency
          }
          organization {
            id
            name
          }
        }
      }
      genericDistributions(request: $request, shareableOnly: $shareableOnly) {
        index
        items {
          __typename
          id
          amount {
            currency
            value
          }
          endDate
          creationDate
          cancellationDate
          wallet {
            id
            type
            names {
              id
              language
              text
            }
          }
          detail {
            leftAmount {
              currency
              value
            }
          }
          ... on OrganizationDistribution {
            reason {
              id
              wallet {
                id
                type
                names {
                  id
                  language
                  text
                }
              }
              name
              titles {
                id
                language
                text
              }
              visible
            }
            organizationPreview {
              id
              name
            }
          }
          ... on UserDistribution {
            userPreview {
              id
              email
              user {
                id
                login
              }
              firstName
              lastName
            }
          }
        }
      }
    }
  }
`);

/** A page large enough for the whole list. */
export const ALL_DISTRIBUTIONS = { request: { pageIndex: 0, pageSize: 99_999 } } as const;

/** What can still be shared. */
export const SHAREABLE_DISTRIBUTIONS = { ...ALL_DISTRIBUTIONS, shareableOnly: true } as const;

export type UserDistributions = NonNullable<
  ResultOf<typeof GET_USER_DISTRIBUTION>['authenticatedUser']
>;
type ItemOf<Page extends { items: readonly unknown[] } | null> = NonNullable<Page>['items'][number];

export type GenericDistribution = ItemOf<UserDistributions['genericDistributions']>;
export type AssignedCredit = ItemOf<UserDistributions['dpsAssignedCredits']>;
export type SharedDistribution = ItemOf<UserDistributions['sharedDistributions']>;
export type ReceivedDistribution = GenericDistribution | AssignedCredit;
export type Distribution = ReceivedDistribution | SharedDistribution;
