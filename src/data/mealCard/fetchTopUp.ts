import type { ApolloClient } from '@apollo/client';

import { fetchLatest } from '@/core/gateway';
import type { ResultOf } from '@/graphql/graphql';
import { TopupStatusEnum } from '@/graphql/schema';
import { isKnownMember } from '@/graphql/unknownMember';

import { GET_INFORMATIONS_TOP_UP, type TopUpInformations } from './documents';

const noRecord: TopUpInformations = {
  tokenizedCards: null,
  topupStatusEnum: null,
  unpaidAmount: null,
};

/**
 * The state of the top-up; empty if the user has never used it. Returns undefined if any part could
 * not be read or is newer than this app: each part decides what the user is asked to do.
 */
export function toTopUp(
  response: Partial<ResultOf<typeof GET_INFORMATIONS_TOP_UP>> | undefined,
): TopUpInformations | undefined {
  const information = response?.informationsTopUp;
  if (!information) return information === null ? noRecord : undefined;
  const { tokenizedCards, topupStatusEnum, unpaidAmount } = information;
  if (!isKnownMember(TopupStatusEnum, topupStatusEnum?.status)) return undefined;
  const parts = [tokenizedCards, topupStatusEnum && topupStatusEnum.status, unpaidAmount];
  return parts.some((part) => part === undefined) ? undefined : information;
}

/** Fetches the state of the top-up. Throws if it could not be read. */
export async function fetchTopUp(
  client: ApolloClient,
  beneficiaryId: string,
): Promise<TopUpInformations> {
  const information = toTopUp(
    await fetchLatest(client, GET_INFORMATIONS_TOP_UP, { beneficiaryId }),
  );
  if (!information) throw new Error('The top-up could not be read');
  return information;
}
