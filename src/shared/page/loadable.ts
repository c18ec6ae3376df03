/** Something that is being loaded, or was: what `useCustomQuery` answers. */
export interface Loadable<Data> {
  data?: Data | null;
  loading: boolean;
  error?: unknown;
  refetch: () => Promise<unknown>;
}

/** For a page that shows nothing without either. */
export function both<First, Second>(
  first: Loadable<First>,
  second: Loadable<Second>,
): Loadable<readonly [First, Second]> {
  const { data } = first;
  const { data: secondData } = second;
  return {
    data: data != null && secondData != null ? [data, secondData] : undefined,
    loading: first.loading || second.loading,
    error: first.error ?? second.error,
    refetch: () => Promise.all([first.refetch(), second.refetch()]),
  };
}
