import type { ApolloClient } from '@apollo/client';

import { mutate, RefusedError } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';
import { PacPerkUtilisationStatus } from '@/graphql/schema';

import { refreshGrants } from './refreshGrants';
import { GET_REQUEST_SITUATION_BY_ID } from './requestDocuments';

const UPDATE_UTILISATION_STATUS = graphql(`
  mutation updateUtilisationStatus($data: PacPerkUtilisationUpdateStatusInput!) {
    pacPerkUtilisationUpdateStatus(data: $data) {
      ... on GestionError {
        errorCodes
      }
      ... on PacPerkUtilisation {
        uuid
      }
    }
  }
`);

type CancelledRequest = {
  uuid: string;
  userId: string | null;
  perkId: string;
  organizationId: string;
};

/** Takes a request back, so that the grant can be asked for again. */
export async function cancelRequest(
  client: ApolloClient,
  { uuid, userId, perkId, organizationId }: CancelledRequest,
) {
  const newStatus = PacPerkUtilisationStatus.Canceled;
  const grant = { perkId, organizationId };

  async function findAnswer() {
    const { data } = await client.query({
      query: GET_REQUEST_SITUATION_BY_ID,
      variables: grant,
      fetchPolicy: 'network-only',
    });
    const requests = data?.organization?.situation?.perk.utilisation?.utilisations;
    const isDone = requests?.some((one) => one.uuid === uuid && one.status === newStatus);
    return isDone ? { pacPerkUtilisationUpdateStatus: { uuid } } : undefined;
  }

  try {
    const { pacPerkUtilisationUpdateStatus } = await mutate(
      client,
      UPDATE_UTILISATION_STATUS,
      { data: { newStatus, uuid, orgaUuid: organizationId, userUuid: userId ?? '' } },
      { name: `cancel ${uuid}`, findAnswer },
    );
    if (!pacPerkUtilisationUpdateStatus) throw new RefusedError('Nothing was cancelled');
  } finally {
    await refreshGrants(client, grant);
  }
}
