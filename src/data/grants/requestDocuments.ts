import { graphql } from '@/graphql/graphql';

import { segmentFragment } from './documents';

/** Only the status of each matching request. */
export const GET_SUBVENTIONS_SEARCH_REQUESTS_STATUS = graphql(`
  query SearchRequests($params: PacPerkUtilisationsSearchSelfParams) {
    authenticatedUser {
      id
      perkUtilisations(searchParams: $params) {
        utilisations {
          uuid
          status
        }
      }
    }
  }
`);

/** Two are enough to distinguish none, one and several. */
export const pendingRequests = { params: { status: 'NEW', pageSize: 2 } } as const;

export const GET_SUBVENTIONS_SEARCH = graphql(`
  query SearchRequests($params: PacPerkUtilisationsSearchSelfParams) {
    authenticatedUser {
      id
      perkUtilisations(searchParams: $params) {
        utilisations {
          uuid
          status
          createTimestamp
          requestAmount
          quantity
          perk {
            id
            orgaUuid
            name
            type
          }
        }
      }
    }
  }
`);

export const allRequests = { params: { pageSize: 10_000 } } as const;

/** One grant with the user's requests: their history, documents and payments. */
export const GET_REQUEST_SITUATION_BY_ID = graphql(
  `
    query Situation($perkId: ID!, $organizationId: ID!) {
      organization(id: $organizationId) {
        id
        situation(perkId: $perkId) {
          perChild {
            children {
              eligibleSegments {
                ...Segment
              }
              rightsOwner {
                firstname
                id
              }
            }
          }
          perHome {
            eligibleSegments {
              ...Segment
            }
          }
          perk {
            id
            orgaUuid
            name
            type
            description
            startDate
            endDate
            target
            needOnlinePayment
            utilisation {
              utilisations {
                segment {
                  uuid
                  attachmentName
                  paymentRule {
                    amount
                    supportedPercentage
                  }
                }
                statusUpdate {
                  timestamp
                }
                uuid
                userId
                status
                roUuid
                voucherUuid
                voucherAvUuid
                benefComment {
                  value
                }
                rejectedComment {
                  value
                }
                documents {
                  id
                  name
                }
                quantity
                paidAmount
                refundAmount
                requestAmount
                createTimestamp
                paymentUrl
              }
            }
          }
        }
      }
    }
  `,
  [segmentFragment],
);
