import { graphql } from '@/graphql/graphql';

export const segmentFragment = graphql(`
  fragment Segment on PacPerkSegment {
    uuid
    paymentRule {
      amount
      supportedPercentage
    }
    benefitRules {
      endowmentRule {
        amount
      }
      reimbursementRule {
        minAmount
        percentage
        type
        maxAmount
      }
    }
  }
`);

const detailedSegmentFragment = graphql(
  `
    fragment DetailedSegment on PacPerkSegment {
      ...Segment
      needAttachment
      attachmentName
    }
  `,
  [segmentFragment],
);

/** Every grant that the user's employers publish, as it applies to the user. */
export const GET_AUTHENTICATED_USER_SITUATIONS = graphql(
  `
    query allActiveSituations {
      authenticatedUser {
        id
        memberOf {
          gestionEnabled: isModuleSubscribed(moduleCode: "gestion")
          id
          situations(
            searchParams: { exclusiveStartKey: null, statusFilter: ACTIVE, pageSize: 1000 }
          ) {
            situations {
              perk {
                id
                name
                type
                startDate
                endDate
                orgaUuid
                target
                multiUsage
                segments {
                  uuid
                  benefitRules {
                    endowmentRule {
                      amount
                    }
                  }
                }
                utilisation {
                  utilisations {
                    uuid
                    userId
                    status
                    roUuid
                  }
                  remainingAmount {
                    key
                    value
                  }
                  estimatedAmountConsumed {
                    key
                    value
                  }
                }
                remainingStock
              }
              perHome {
                eligibleSegments {
                  ...Segment
                }
              }
              perChild {
                children {
                  rightsOwner {
                    id
                  }
                  eligibleSegments {
                    ...Segment
                  }
                }
              }
            }
          }
        }
      }
    }
  `,
  [segmentFragment],
);

/** One grant, with everything needed to request it. */
export const GET_SITUATION_BY_ID = graphql(
  `
    query Situation($perkId: ID!, $organizationId: ID!) {
      organization(id: $organizationId) {
        id
        situation(perkId: $perkId) {
          perChild {
            children {
              rightsOwner {
                firstname
                lastname
                id
              }
              eligibleSegments {
                ...DetailedSegment
              }
            }
          }
          perHome {
            eligibleSegments {
              ...DetailedSegment
            }
          }
          perk {
            id
            name
            type
            orgaUuid
            needValidation
            needOnlinePayment
            ancvType
            ancvDeliveryPoint
            segments {
              uuid
              adCriteria {
                values
              }
              childrenCriteria {
                values
              }
              name
            }
            utilisation {
              estimatedAmountConsumed {
                key
                value
              }
              remainingAmount {
                key
                value
              }
              utilisations {
                uuid
                quantity
                status
                roUuid
                requestAmount
                createTimestamp
              }
            }
            description
            startDate
            endDate
            target
            multiUsage
            stockLimit
            maxQuantity
            remainingStock
          }
        }
      }
    }
  `,
  [detailedSegmentFragment],
);

/** Whether the user has a bank account on file for refunds. */
export const GET_HAS_BANK_DETAILS = graphql(`
  query HasBankDetails {
    authenticatedUser {
      id
      hasBankDetails
    }
  }
`);
