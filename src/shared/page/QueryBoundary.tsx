import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TivraSpinner } from '@/assets';
import { isNetworkError } from '@/core/gateway';
import { QUERY_TIMEOUT } from '@/core/gateway/queryLinks';
import { useAppFeatures } from '@/core/state';
import { useTheme } from '@tivra-uikit';

import { useIsTrueFor } from '../hooks/useIsTrueFor';
import type { Loadable } from './loadable';
import { LoadError } from './LoadError';
import { PartialDataNotice } from './PartialDataNotice';

export interface QueryBoundaryProps<Data> {
  /** The result of `useCustomQuery`, or of a hook that returns the same shape. */
  query: Loadable<Data>;
  /**
   * Renders the data. If `isComplete` is false, a part could not be read: an empty list may not
   * really be empty, and a notice above says so.
   */
  children: (data: Data, isComplete: boolean) => ReactNode;
  /** Replaces the spinner. */
  loader?: ReactNode;
  /** Tells the user what the failure means. Not shown offline. */
  problem?: string;
}

/**
 * Shows cached data at once, and keeps it if a refresh fails. The spinner and the error page only
 * appear if there is no data.
 */
export function QueryBoundary<Data>({
  query,
  children,
  loader = <Loader />,
  problem,
}: QueryBoundaryProps<Data>) {
  const { data, loading, error, refetch } = query;
  const isComplete = useIsComplete(query);
  // The gateway may return neither the data nor an error.
  const hasTimedOut = useIsTrueFor(data == null && !loading, QUERY_TIMEOUT);
  if (data !== undefined && data !== null) {
    return (
      <>
        {!isComplete && <PartialDataNotice isLoading={loading} onRetry={refetch} />}
        {children(data, isComplete)}
      </>
    );
  }
  if ((error && !loading) || hasTimedOut) {
    return <LoadError error={error} problem={problem} onRetry={() => refetch()} />;
  }
  return loader;
}

function toResult(error: unknown) {
  if (!error) return 'complete';
  return isNetworkError(error) ? 'unreachable' : 'partial';
}

/** Whether the whole response could be read. Keeps its value during a refetch. */
export function useIsComplete({
  loading,
  error,
}: Pick<Loadable<unknown>, 'loading' | 'error'>): boolean {
  const { isOffline } = useAppFeatures().appFeatures;
  const [result, setResult] = useState<ReturnType<typeof toResult>>('complete');
  const newResult = loading ? result : toResult(error);
  if (newResult !== result) setResult(newResult);
  // While the phone is offline, the whole app says so, and cached data is all there is.
  return result === 'complete' || (isOffline && result === 'unreachable');
}

function Loader() {
  const { colors } = useTheme();
  return (
    <View
      testID="tivra-loader"
      style={[styles.loader, { backgroundColor: colors.neutralBackgroundBase }]}
    >
      <TivraSpinner size="medium" />
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
