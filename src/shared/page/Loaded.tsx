import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TivraSpinner } from '@/assets';
import { useTheme } from '@tivra-uikit';

import { LoadFailure } from './LoadFailure';
import type { Loadable } from './loadable';

export interface LoadedProps<Data> {
  /** What `useCustomQuery` gives, or an accessor that answers like it. */
  query: Loadable<Data>;
  /** Draws the data; called with nothing less than an answer, so an empty list is truly empty. */
  children: (data: Data) => ReactNode;
  /** In place of the spinner while there is nothing to show yet. */
  loader?: ReactNode;
  /** What it means that the gateway could not answer. */
  problem?: string;
}

/**
 * Shows what is known: a stored answer at once, and still after a refresh has failed. Only while
 * there is none does it show that it loads, or why it could not.
 */
export function Loaded<Data>({ query, children, loader = <Loader />, problem }: LoadedProps<Data>) {
  const { data, loading, error, refetch } = query;
  if (data !== undefined && data !== null) return children(data);
  if (error && !loading) {
    return <LoadFailure error={error} problem={problem} onRetry={() => refetch()} />;
  }
  return loader;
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
