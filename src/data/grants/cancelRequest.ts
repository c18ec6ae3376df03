import { fetchCompleteList, mutateIdempotently, type MutationClient } from '@/core/gateway';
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

/** Cancels a request, so that the user can apply for the grant again. */
export async function cancelRequest(
  client: MutationClient,
  { uuid, userId, perkId, organizationId }: CancelledRequest,
) {
  const newStatus = PacPerkUtilisationStatus.Canceled;
  const grant = { perkId, organizationId };

  async function find() {
    const data = await fetchCompleteList(client, GET_REQUEST_SITUATION_BY_ID, grant);
    const requests = data?.organization?.situation?.perk.utilisation?.utilisations;
    return requests?.some((request) => request.uuid === uuid && request.status === newStatus);
  }

  try {
    await mutateIdempotently(
      client,
      UPDATE_UTILISATION_STATUS,
      { data: { newStatus, uuid, orgaUuid: organizationId, userUuid: userId ?? '' } },
      {
        queueKey: uuid,
        find,
        done: (response) => Boolean(response.pacPerkUtilisationUpdateStatus),
      },
    );
  } finally {
    await refreshGrants(client, grant);
  }
}
