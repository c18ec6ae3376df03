import { useCustomQuery } from '../gateway/useCustomQuery';
import { CURRENT_USER } from './currentUser';

const unknown = new Error('It is not known who is signed in');

/** Who the user is, for the queries that take their id: it is empty until it is known. */
export function useSignedInUser() {
  const { data, loading, error, refetch } = useCustomQuery(CURRENT_USER, {
    fetchPolicy: 'cache-first',
    // Whatever else of the user is missing does not matter here.
    returnPartialData: true,
  });
  return { id: data?.authenticatedUser?.id ?? '', loading, error, refetch };
}

type Query = { data?: unknown; loading: boolean; error?: unknown; refetch: () => Promise<unknown> };

/** A query that takes the user's id. While nobody knows it, it waits for that, or fails with it. */
export function ofUser<Answer extends Query>(
  { id, loading, error = unknown, refetch }: ReturnType<typeof useSignedInUser>,
  query: Answer,
): Answer {
  if (id) return query;
  return {
    ...query,
    data: undefined,
    loading,
    error: loading ? undefined : error,
    // The query itself follows as soon as the id is there.
    refetch: async () => {
      await refetch();
      return {};
    },
  };
}
