import { graphql, type ResultOf } from '@/graphql/graphql';

/** Completion of the user's profile at each employer, and pending reviews. */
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

/**
 * Something declared to an employer. It has no id, so the cache can't merge it: each document has
 * to select all fields, or it would wipe those that the others have loaded.
 */
const recordFragment = graphql(`
  fragment ProfileRecord on PacEpRequestRecord {
    additionalRequest {
      schemaId
      value
    }
    rightOwnerRequest {
      id
      rightOwnerId
      type
      firstname
      lastname
      relationship
      unionDate
      birthdate
    }
    documents {
      id
      name
      orgaId
      userId
    }
    comment
    status
  }
`);

const requestFragment = graphql(
  `
    fragment ProfileRequest on PacEpRequest {
      id
      status
      type
      records {
        ...ProfileRecord
      }
    }
  `,
  [recordFragment],
);

const validationFragment = graphql(
  `
    fragment ProfileValidation on PacSubjectValidation {
      id
      user {
        id
      }
      orga {
        id
      }
      record {
        ...ProfileRecord
      }
    }
  `,
  [recordFragment],
);

/** What each employer asks the user for, and what has been answered. */
export const GET_ALL_ADDITIONAL_DATA = graphql(
  `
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
          orga {
            id
            name
            extendedProfile {
              orgaId
              rightsOwnerConf {
                orgaId
              }
              additionalDataSchemaSearch(
                searchParams: { pageSize: 999, statusFilters: [PUBLISHED] }
              ) {
                schemas {
                  id
                  name
                  type
                  description
                  needDocument
                  needValidation
                  isVisible
                  documentName
                  listTypeDefinition {
                    values
                  }
                }
              }
            }
          }
          additionalDatas {
            id
            value
            status
            schema {
              id
            }
            files {
              id
              name
              orgaId
              userId
            }
          }
          adCurrentRequest {
            ...ProfileRequest
          }
          subjectValidations {
            ...ProfileValidation
          }
        }
      }
    }
  `,
  [requestFragment, validationFragment],
);

/** The user's partner and children, as accepted by each employer and as declared since. */
export const GET_ALL_RIGHTS_OWNER = graphql(
  `
    query getAllRightsOwner {
      authenticatedUser {
        id
        extendedProfiles {
          orgaId
          userId
          orga {
            id
            name
            isGestionSubscribed: isModuleSubscribed(moduleCode: "gestion")
            extendedProfile {
              orgaId
              rightsOwnerConf {
                orgaId
                childActivated
                partnerActivated
              }
            }
          }
          rightsOwners {
            partner {
              id
              firstname
              lastname
              unionDate
              unionType
              files {
                id
                name
                orgaId
                userId
              }
            }
            children {
              id
              firstname
              lastname
              birthdate
              files {
                id
                name
                orgaId
                userId
              }
            }
            hasFilledChildren
            hasFilledPartner
          }
          partnerCurrentRequest {
            ...ProfileRequest
          }
          childrenCurrentRequest {
            ...ProfileRequest
          }
          subjectValidations {
            ...ProfileValidation
          }
          hasDependentChildren {
            ... on GestionError {
              errorCodes
            }
            ... on PacHasDependentChildren {
              uuid
              hasDependentChildren
            }
          }
        }
      }
    }
  `,
  [requestFragment, validationFragment],
);
