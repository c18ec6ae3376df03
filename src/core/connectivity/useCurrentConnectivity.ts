import type { NetworkStatus } from '@apollo/client';
import { useEffect, useId } from 'react';

import { getRemoteConfigJsonValue, useRemoteConfigRecord } from '../remoteConfig';
import { appFeaturesVar, setAppFeatures, useAppFeatures } from '../state';
import { getConnectivityState, type QueryStatus } from './getConnectivityState';

const queryStatuses = new Map<string, QueryStatus>();

function updateConnectivity() {
  const { connectivityState, isOffline } = appFeaturesVar();
  const state = getConnectivityState([...queryStatuses.values()], {
    apiHaveProblem: getRemoteConfigJsonValue('apiHealth')?.apiHaveProblem === true,
    isOffline,
    current: connectivityState,
  });
  if (state !== connectivityState) setAppFeatures({ connectivityState: state });
}

/** Reports a query's state to the app-wide connectivity state, and returns the latter. */
export function useCurrentConnectivity(networkStatus: NetworkStatus, error?: unknown) {
  const id = useId();
  const { appFeatures } = useAppFeatures();
  const apiHaveProblem = useRemoteConfigRecord('apiHealth')?.apiHaveProblem;

  useEffect(() => {
    queryStatuses.set(id, { networkStatus, error });
    updateConnectivity();
  }, [id, networkStatus, error]);

  useEffect(
    () => () => {
      queryStatuses.delete(id);
      updateConnectivity();
    },
    [id],
  );

  useEffect(updateConnectivity, [apiHaveProblem, appFeatures.isOffline]);

  return appFeatures.connectivityState;
}
