import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import {
  addDeclaredChild,
  GET_ALL_RIGHTS_OWNER,
  profileHandlerInfosVar,
  type NewRightOwner,
} from '@/data/profile';
import { graphql, type ResultOf, type VariablesOf } from '@/graphql/graphql';
import { storeDocuments } from '@/shared/upload';

export const UPDATE_RIGHTS_OWNER = graphql(`
  mutation UpdateRightsOwner($orgaId: ID!, $data: PacUpdateRoInput!) {
    pacUpdateRightsOwner(organizationId: $orgaId, data: $data) {
      __typename
      ... on GestionError {
        errorCodes
      }
      ... on PacEpRequest {
        id
      }
    }
  }
`);

type Input = VariablesOf<typeof UPDATE_RIGHTS_OWNER>['data'];

/** What is sent of somebody, but for the documents; nothing more than the union of who is single. */
function toInput(rightOwner: NewRightOwner): Input {
  const { rightOwnerType: type, rightOwnerId, rightsOwnerRequestId } = rightOwner;
  const { firstname, lastname, birthdate, unionDate, relationship } = rightOwner;
  if (relationship === 'SINGLE') {
    return { type, relationship, rightOwnerId: rightsOwnerRequestId ?? '' };
  }
  const person = { type, firstname, lastname, rightOwnerId, rightsOwnerRequestId };
  return type === 'CHILD'
    ? { ...person, birthDate: birthdate }
    : { ...person, relationship, unionDate };
}

type Answer = ResultOf<typeof GET_ALL_RIGHTS_OWNER> | null | undefined;

function findRequest(answer: Answer, { orgaId, rightOwnerType }: NewRightOwner) {
  const profile = answer?.authenticatedUser?.extendedProfiles?.find(
    (one) => one?.orgaId === orgaId,
  );
  return rightOwnerType === 'CHILD'
    ? profile?.childrenCurrentRequest
    : profile?.partnerCurrentRequest;
}

type Record = NonNullable<NonNullable<ReturnType<typeof findRequest>>['records']>[number];

const describe = ({ rightOwnerRequest, documents }: Record) =>
  JSON.stringify([rightOwnerRequest, documents?.map(({ id }) => id)]);

function isAbout({ rightOwnerRequest: declared, status }: Record, input: Input): boolean {
  const pairs = [
    [declared?.rightOwnerId, input.rightOwnerId],
    [declared?.firstname, input.firstname],
    [declared?.lastname, input.lastname],
    [declared?.birthdate, input.birthDate],
    [declared?.unionDate, input.unionDate],
  ];
  const isSameUnion = !input.relationship || declared?.relationship === input.relationship;
  return (
    status !== 'REJECTED' &&
    isSameUnion &&
    pairs.every(([one, other]) => (one || '') === (other || ''))
  );
}

/** A child has been declared by other names than the user gives now. */
export class DeclaredBeforeError extends Error {
  override name = 'DeclaredBeforeError';
}

/**
 * Finds in the employer's list what was declared although its answer got lost. Until it is looked
 * for, the user may have corrected it, and a new child would then be there twice.
 */
function createSearch(client: ApolloClient, rightOwner: NewRightOwner, input: Input) {
  const before = findRequest(client.readQuery({ query: GET_ALL_RIGHTS_OWNER }), rightOwner);
  const known = new Set(before?.records?.map(describe));
  return async (): Promise<ResultOf<typeof UPDATE_RIGHTS_OWNER> | undefined> => {
    const { data } = await client.query({
      query: GET_ALL_RIGHTS_OWNER,
      fetchPolicy: 'network-only',
    });
    const request = findRequest(data, rightOwner);
    const isThere = request?.records?.some(
      (record) => isAbout(record, input) && !known.has(describe(record)),
    );
    if (!request || !isThere) return undefined;
    const { newRightOwner: current = rightOwner } = profileHandlerInfosVar();
    if (JSON.stringify(toInput(current)) === JSON.stringify(input)) {
      return { pacUpdateRightsOwner: { __typename: 'PacEpRequest', id: request.id } };
    }
    const isNewChild = input.type === 'CHILD' && !input.rightOwnerId;
    if (isNewChild && current.startedAt === rightOwner.startedAt) throw new DeclaredBeforeError();
    return undefined;
  };
}

function countChild(rightOwner: NewRightOwner) {
  const infos = profileHandlerInfosVar();
  const organizations = infos.organizations?.map((one) =>
    one.orgaId === rightOwner.orgaId ? addDeclaredChild(one, rightOwner) : one,
  );
  profileHandlerInfosVar({ ...infos, organizations });
}

/** Declares somebody to an employer: once, and only with every one of their documents. */
export async function declareRightOwner(client: ApolloClient, rightOwner: NewRightOwner) {
  const input = toInput(rightOwner);
  const isSingle = input.relationship === 'SINGLE';
  const { orgaId, files, storedFiles } = rightOwner;
  const documents = isSingle
    ? { existingDocuments: [] }
    : {
        existingDocuments: storedFiles.map(({ id }) => id),
        uploadDocuments: await storeDocuments(client, files),
      };
  const answer = await mutate(
    client,
    UPDATE_RIGHTS_OWNER,
    { orgaId, data: { ...input, ...documents } },
    {
      name: `family ${orgaId} ${input.type}`,
      findAnswer: createSearch(client, rightOwner, input),
    },
  );
  if (answer.pacUpdateRightsOwner?.__typename !== 'PacEpRequest') {
    throw new RefusedError('Nothing has been declared');
  }
  if (input.type === 'CHILD') countChild(rightOwner);
  await refresh(client, GET_ALL_RIGHTS_OWNER);
}
