import type { ResultOf } from '@/graphql/graphql';
import { useCustomQuery } from '@/core/gateway';
import { GET_REQUEST_SITUATION_BY_ID, type PastRequest } from '@/data/grants';
import type { Loadable } from '@/shared/page';

import type { RequestParams } from '../routes';

type Organization = NonNullable<ResultOf<typeof GET_REQUEST_SITUATION_BY_ID>['organization']>;

export type RequestDetail = {
  situation: NonNullable<Organization['situation']>;
  request: PastRequest;
};

/** A request with its grant, or false if the gateway has no such request. */
export function useRequestDetail({
  situationId,
  organizationId,
  createTimestamp,
}: RequestParams): Loadable<RequestDetail | false> {
  const { data, error, loading, refetch } = useCustomQuery(GET_REQUEST_SITUATION_BY_ID, {
    variables: { perkId: situationId, organizationId },
  });
  const situation = data?.organization?.situation;
  // The timestamp is a string if it comes from a deep link.
  const request = situation?.perk?.utilisation?.utilisations?.find(
    (utilisation) => Number(utilisation.createTimestamp) === Number(createTimestamp),
  );
  // Cached data may predate the request: wait for the gateway before calling it missing.
  const isMissing = data && !loading && !error;
  return {
    data: situation && request ? { situation, request } : isMissing ? false : undefined,
    error,
    loading,
    refetch,
  };
}
