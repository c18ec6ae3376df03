import type { ApolloClient } from '@apollo/client';

import { mutate, refresh, RefusedError } from '@/core/gateway';
import { graphql } from '@/graphql/graphql';

export const GET_COMMUNICATION_PREFERENCES = graphql(`
  query CommunicationPreference {
    authenticatedUser {
      id
      communicationPreference {
        newsletterOptIn
        orgId
      }
      memberOf {
        id
        name
      }
    }
  }
`);

export const SET_COMMUNICATION_PREFERENCES = graphql(`
  mutation SetCommunicationPreferences($newsletterOptIn: Boolean!, $orgId: String!) {
    setCommunicationPreferences(newsletterOptIn: $newsletterOptIn, orgId: $orgId) {
      ... on CommunicationPreference {
        newsletterOptIn
        orgId
      }
      ... on CommunicationError {
        description
        errorCodes
      }
    }
  }
`);

/** Answers whether the newsletter comes from now on. */
export async function saveNewsletter(
  client: ApolloClient,
  preference: { newsletterOptIn: boolean; orgId: string },
) {
  const answer = await mutate(client, SET_COMMUNICATION_PREFERENCES, preference);
  const saved = answer.setCommunicationPreferences;
  if (!saved || !('newsletterOptIn' in saved)) throw new RefusedError('Nothing has changed');
  void refresh(client, GET_COMMUNICATION_PREFERENCES);
  return saved.newsletterOptIn;
}

export const GET_BIOMETRY_STATUS = graphql(`
  query getBiometryStatus($beneficiaryId: ID!) {
    beneficiary(beneficiaryId: $beneficiaryId) {
      id
      isBiometryEnabled
    }
  }
`);

export const UPDATE_USER_BIOMETRY_STATUS = graphql(`
  mutation updateUserBiometryStatus($input: UserBiometryStatusRequest!) {
    updateUserBiometryStatus(input: $input) {
      id
    }
  }
`);

/** Switches the sign-in by fingerprint or face, and gives its new state. */
export async function saveBiometry(
  client: ApolloClient,
  { beneficiaryId, isEnabled }: { beneficiaryId: string; isEnabled: boolean },
) {
  await mutate(client, UPDATE_USER_BIOMETRY_STATUS, {
    input: { userBiometryStatus: isEnabled ? 'ENABLED' : 'DISABLED' },
  });
  // What has been sent holds, whatever a reading that began before it may still answer.
  client.cache.modify({
    id: client.cache.identify({ __typename: 'Beneficiary', id: beneficiaryId }),
    fields: { isBiometryEnabled: () => isEnabled },
  });
}
