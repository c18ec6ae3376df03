import type { ApolloClient } from '@apollo/client';

import { track } from '@/core/analytics';
import { mutate, refresh, RefusedError } from '@/core/gateway';
import { CURRENT_USER } from '@/core/session';
import { GET_ALL_ADDITIONAL_DATA } from '@/data/profile';
import { graphql, type VariablesOf } from '@/graphql/graphql';
import type { Documents } from '@/shared/components';
import { storeDocuments } from '@/shared/upload';

import {
  getAdditionalDataVariableValue,
  getTrackingProperty,
  type AdditionalDataItem,
} from './additionalData';

export const UPDATE_PERSONAL_USER_INFOS = graphql(`
  mutation updateSelfPersonalInformation($patch: UpdatePersonalInformationPatch!) {
    updateSelfPersonalInformation(patch: $patch) {
      id
      firstName
      lastName
      mail
      locale
    }
  }
`);

export const UPDATE_ADDITIONAL_DATA = graphql(`
  mutation UpdateAdditionalData(
    $orgaId: ID!
    $schemaId: ID!
    $value: String!
    $existingDocuments: [String!]
    $uploadDocuments: [String!]
  ) {
    pacUpdateAd(
      organizationId: $orgaId
      schemaId: $schemaId
      value: $value
      existingDocuments: $existingDocuments
      uploadDocuments: $uploadDocuments
    ) {
      ... on GestionError {
        errorCodes
      }
      ... on PacUpdateAdResponse {
        request {
          status
          id
        }
      }
    }
  }
`);

export const REFUSE_FILLING_AD = graphql(`
  mutation PacRefuseFillingAd($organizationId: ID!, $schemaId: ID!) {
    pacRefuseFillingAd(organizationId: $organizationId, schemaId: $schemaId) {
      ... on GestionError {
        errorCodes
      }
      ... on PacAdditionalData {
        id
        value
        status
        schema {
          id
        }
      }
    }
  }
`);

type Patch = VariablesOf<typeof UPDATE_PERSONAL_USER_INFOS>['patch'];

export async function savePersonalInformation(client: ApolloClient, patch: Patch) {
  try {
    const answer = await mutate(client, UPDATE_PERSONAL_USER_INFOS, { patch });
    if (!answer.updateSelfPersonalInformation) throw new RefusedError('Nobody came back');
  } finally {
    void track('saveNewPersonalInfos');
  }
  await refresh(client, CURRENT_USER);
}

/** One thing that one employer asks for. */
export type Question = { organizationId: string; item: AdditionalDataItem };

export interface AdditionalDataAnswer extends Question {
  /** As typed. */
  value: string;
  documents: Documents<{ id: string }>;
}

export async function saveAdditionalData(
  client: ApolloClient,
  { organizationId, item, value, documents }: AdditionalDataAnswer,
) {
  const uploadDocuments = await storeDocuments(client, documents.files);
  const answer = await mutate(client, UPDATE_ADDITIONAL_DATA, {
    orgaId: organizationId,
    schemaId: item.id,
    value: getAdditionalDataVariableValue(item.type, value),
    existingDocuments: documents.stored.map(({ id }) => id),
    uploadDocuments,
  });
  if (!answer.pacUpdateAd) throw new RefusedError('The answer has not been taken');
  void track(getTrackingProperty(item.type) ?? '');
  await refresh(client, GET_ALL_ADDITIONAL_DATA);
}

/** Tells an employer that the user would rather not answer. */
export async function refuseAdditionalData(
  client: ApolloClient,
  { organizationId, item }: Question,
) {
  const answer = await mutate(client, REFUSE_FILLING_AD, { organizationId, schemaId: item.id });
  if (!answer.pacRefuseFillingAd) throw new RefusedError('The refusal has not been taken');
  void track('dontShareProfilInfo');
  await refresh(client, GET_ALL_ADDITIONAL_DATA);
}
