import type { ApolloClient } from '@apollo/client';

import { change, lookUp, refresh } from '@/core/gateway';
import { getUserId } from '@/core/session';
import { GET_ALL_RIGHTS_OWNER } from '@/data/profile';
import { graphql } from '@/graphql/graphql';

export const CREATE_HAS_DEPENDENT_CHILDREN = graphql(`
  mutation createHasDependentChildren($data: PacCreateHasDependentChildrenInput!) {
    pacCreateHasDependentChildren(data: $data) {
      ... on PacHasDependentChildren {
        uuid
        hasDependentChildren
      }
      ... on GestionError {
        errorCodes
      }
    }
  }
`);

export const UPDATE_HAS_DEPENDENT_CHILDREN = graphql(`
  mutation updateHasDependentChildren($data: PacUpdateHasDependentChildrenInput!) {
    pacUpdateHasDependentChildren(data: $data) {
      ... on PacHasDependentChildren {
        uuid
        hasDependentChildren
      }
      ... on GestionError {
        errorCodes
      }
    }
  }
`);

type DependentChildren = {
  orgaId: string;
  /** Of the answer given before. */
  uuid?: string;
  hasDependentChildren: boolean;
};

/** Tells an employer whether the user has dependent children. */
export async function saveDependentChildren(client: ApolloClient, given: DependentChildren) {
  const { orgaId, uuid, hasDependentChildren } = given;
  const find = async () => {
    const user = (await lookUp(client, GET_ALL_RIGHTS_OWNER))?.authenticatedUser;
    const known = user?.extendedProfiles?.find((one) => one?.orgaId === orgaId);
    const answer = known?.hasDependentChildren;
    return answer && 'uuid' in answer && answer.hasDependentChildren === hasDependentChildren;
  };
  if (uuid) {
    await change(
      client,
      UPDATE_HAS_DEPENDENT_CHILDREN,
      { data: { uuid, hasDependentChildren } },
      { of: orgaId, find, done: (answer) => Boolean(answer.pacUpdateHasDependentChildren) },
    );
  } else {
    const userUuid = await getUserId(client);
    await change(
      client,
      CREATE_HAS_DEPENDENT_CHILDREN,
      { data: { orgaUuid: orgaId, userUuid, hasDependentChildren } },
      { of: orgaId, find, done: (answer) => Boolean(answer.pacCreateHasDependentChildren) },
    );
  }
  await refresh(client, GET_ALL_RIGHTS_OWNER);
}
