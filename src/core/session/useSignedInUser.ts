import { useCustomQuery } from '../gateway/useCustomQuery';
import { CURRENT_USER } from './currentUser';

const unknownUserError = new Error('The signed-in user is unknown');

/** The user's id, for the queries that take it; empty until it is known. */
export function useSignedInUser() {
  const { data, loading, error, refetch } = useCustomQuery(CURRENT_USER, {
    fetchPolicy: 'cache-first',
    // Other fields of the user may be missing.
    returnPartialData: true,
  });
  return { id: data?.authenticatedUser?.id ?? '', loading, error, refetch };
}

type Query = { data?: unknown; loading: boolean; error?: unknown; refetch: () => Promise<unknown> };

/** For a query that needs the user's id: until that is known, it loads or fails as the id does. */
export function withSignedInUser<Result extends Query>(
  { id, loading, error = unknownUserError, refetch }: ReturnType<typeof useSignedInUser>,
  query: Result,
): Result {
  if (id) return query;
  return {
    ...query,
    data: undefined,
    loading,
    error: loading ? undefined : error,
    // Once the id is known, the query runs by itself.
    refetch: async () => {
      await refetch();
      return {};
    },
  };
}
