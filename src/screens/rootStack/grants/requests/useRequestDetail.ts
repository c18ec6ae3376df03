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

/** One request with its grant; false when the gateway knows of none. */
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
    (one) => Number(one.createTimestamp) === Number(createTimestamp),
  );
  // Cached data may predate the request: wait for the gateway before calling it missing.
  const isUnknown = data && !loading && !error;
  return {
    data: situation && request ? { situation, request } : isUnknown ? false : undefined,
    error,
    loading,
    refetch,
  };
}
