import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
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

async function createAnswer(
  client: ApolloClient,
  { orgaId, hasDependentChildren }: DependentChildren,
) {
  const { data } = await client.query({ query: CURRENT_USER, fetchPolicy: 'cache-first' });
  const userUuid = data?.authenticatedUser?.id;
  if (!userUuid) throw new Error('Nobody knows who the user is');
  const answer = await mutate(client, CREATE_HAS_DEPENDENT_CHILDREN, {
    data: { orgaUuid: orgaId, userUuid, hasDependentChildren },
  });
  return answer.pacCreateHasDependentChildren;
}

async function updateAnswer(client: ApolloClient, uuid: string, hasDependentChildren: boolean) {
  const answer = await mutate(client, UPDATE_HAS_DEPENDENT_CHILDREN, {
    data: { uuid, hasDependentChildren },
  });
  return answer.pacUpdateHasDependentChildren;
}

/** Tells an employer whether the user has dependent children. */
export async function saveDependentChildren(client: ApolloClient, given: DependentChildren) {
  const saved = given.uuid
    ? await updateAnswer(client, given.uuid, given.hasDependentChildren)
    : await createAnswer(client, given);
  if (!saved) throw new RefusedError('No answer has been saved');
  await refresh(client, GET_ALL_RIGHTS_OWNER);
}
