import type { NetworkStatus } from '@apollo/client';
import { useEffect, useId } from 'react';

import { appFeaturesVar, setAppFeatures, useAppFeatures } from '../records';
import { getRemoteConfigJsonValue, useRemoteConfigRecord } from '../remoteConfig';
import { judgeConnectivity, type Observation } from './judgeConnectivity';

const observations = new Map<string, Observation>();

function updateConnectivity() {
  const { connectivityState, isOffline } = appFeaturesVar();
  const state = judgeConnectivity([...observations.values()], {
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
    observations.set(id, { networkStatus, error });
    updateConnectivity();
  }, [id, networkStatus, error]);

  useEffect(
    () => () => {
      observations.delete(id);
      updateConnectivity();
    },
    [id],
  );

  useEffect(updateConnectivity, [apiHaveProblem, appFeatures.isOffline]);

  return appFeatures.connectivityState;
}
