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

/**
 * Something declared to an employer. It has no id, so every document selects all of it: one that
 * knew less would take the rest from the others.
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

/** The partner and the children of the user, as each employer knows them and as declared. */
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
