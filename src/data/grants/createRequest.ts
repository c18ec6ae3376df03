import type { ApolloClient } from '@apollo/client';

import { mutate, RefusedError } from '@/core/gateway';
import { graphql, type VariablesOf } from '@/graphql/graphql';

import { refreshGrants } from './refreshGrants';
import type { SubventionRequestHandlerInfos } from './subventionRequestHandlerInfos';

const createdRequestFragment = graphql(`
  fragment CreatedRequest on PacPerkUtilisation {
    origin
    createTimestamp
    documents {
      id
    }
    requestAmount
    refundAmount
    uuid
    paymentUrl
  }
`);

const CREATE_UTILISATION_SELF = graphql(
  `
    mutation CreateUtilisationSelf($data: PacPerkUtilisationCreateSelfInput!) {
      pacPerkUtilisationSelf(data: $data) {
        ... on GestionError {
          errorCodes
        }
        ... on PacPerkUtilisation {
          ...CreatedRequest
        }
      }
    }
  `,
  [createdRequestFragment],
);

const CREATE_UTILISATION_FOR_RO = graphql(
  `
    mutation CreateUtilisationForRo($data: PacPerkUtilisationCreateForRoInput!) {
      pacPerkUtilisationForRo(data: $data) {
        ... on GestionError {
          errorCodes
        }
        ... on PacPerkUtilisation {
          ...CreatedRequest
          roUuid
        }
      }
    }
  `,
  [createdRequestFragment],
);

const FIND_REQUEST = graphql(
  `
    query FindRequest($perkId: ID!, $organizationId: ID!) {
      organization(id: $organizationId) {
        id
        situation(perkId: $perkId) {
          perk {
            id
            utilisation {
              utilisations {
                ...CreatedRequest
                roUuid
              }
            }
          }
        }
      }
    }
  `,
  [createdRequestFragment],
);

type CreationData = VariablesOf<typeof CREATE_UTILISATION_SELF>['data'];

/** What the gateway is told of a request; which of it there is depends on the kind of grant. */
function describeRequest(request: SubventionRequestHandlerInfos, attachments: string[]) {
  const { amountSelected, orgaUuid, perkUuid, type } = request;
  if (!orgaUuid || !perkUuid || !type) throw new Error('No request has been started');
  return {
    orgaUuid,
    perkUuid,
    type,
    comment: request.comment,
    amount: amountSelected ? Number(amountSelected.value) : null,
    quantity: request.numberOfTickets,
    attachments,
    ancvType: request.ancvType ?? undefined,
    ancvPaperDistribution: request.ancvPaperDistribution,
    ancvConnectData: request.ancvConnectContactData,
    ancvPaperDomicileAddress: request.ancvPaperDomicileAddress,
  } satisfies CreationData;
}

export type CreatedRequest = {
  /** Where the user pays their share, if there is one. */
  paymentUrl?: string | null;
};

/**
 * Sends a request whose documents are stored, under the given keys. When the answer gets lost, the
 * grant tells whether there is a request that was not there when this one was started.
 */
export async function createRequest(
  client: ApolloClient,
  request: SubventionRequestHandlerInfos,
  attachments: string[],
): Promise<CreatedRequest> {
  const { earlierRequests = [], roUuid } = request;
  const data = describeRequest(request, attachments);
  const grant = { perkId: data.perkUuid, organizationId: data.orgaUuid };
  const name = `request ${data.perkUuid} ${roUuid ?? ''} after ${earlierRequests.join()}`;

  async function findRequest() {
    const answer = await client.query({
      query: FIND_REQUEST,
      variables: grant,
      fetchPolicy: 'network-only',
    });
    const requests = answer.data?.organization?.situation?.perk.utilisation?.utilisations;
    return requests?.find(
      (one) => !earlierRequests.includes(one.uuid) && (one.roUuid ?? null) === (roUuid ?? null),
    );
  }

  async function createForSelf() {
    const findAnswer = async () => {
      const found = await findRequest();
      return found && { pacPerkUtilisationSelf: found };
    };
    const answer = await mutate(client, CREATE_UTILISATION_SELF, { data }, { name, findAnswer });
    return answer.pacPerkUtilisationSelf;
  }

  async function createForChild(child: string) {
    const findAnswer = async () => {
      const found = await findRequest();
      return found && { pacPerkUtilisationForRo: found };
    };
    const variables = { data: { ...data, roUuid: child } };
    const answer = await mutate(client, CREATE_UTILISATION_FOR_RO, variables, { name, findAnswer });
    return answer.pacPerkUtilisationForRo;
  }

  try {
    const created = await (roUuid ? createForChild(roUuid) : createForSelf());
    if (!created || !('uuid' in created)) throw new RefusedError('No request came back');
    return created;
  } finally {
    void refreshGrants(client, grant);
  }
}
