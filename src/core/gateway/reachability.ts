import { fetchWithTimeout } from '@/platform/fetchWithTimeout';
import { foreground } from '@/platform/foreground';

import { config } from '../config';
import { appFeaturesVar, setAppFeatures } from '../state/appFeatures';

/** Timeout of one check, after which the gateway counts as unreachable. */
const TIMEOUT = 10_000;
/** Pause between two checks. */
const RETRY_DELAY = 5000;

let hasNetwork = true;
let isChecking = false;
let responseCount = 0;

/** False if the phone has no network. True doesn't mean that the gateway is reachable. */
export const canSend = () => hasNetwork;

/** Call this with what the phone reports about its network. */
export function setNetworkAvailable(isAvailable: boolean) {
  if (isAvailable === hasNetwork) return;
  hasNetwork = isAvailable;
  // Some phones don't report that the network is back, so keep checking.
  if (!isAvailable) void checkReachability();
  setAppFeatures({ isOffline: !isAvailable });
}

/** Call this for every response of the gateway, errors included. */
export const recordResponse = () => void (responseCount += 1);

/** Sends an empty request. The gateway refuses it, but any response proves that it is reachable. */
const pingGateway = () =>
  fetchWithTimeout(config.endpoint, { method: 'POST' }, TIMEOUT, (response) =>
    response.text(),
  ).then(
    () => true,
    () => false,
  );

/**
 * Call this if a request to the gateway has failed or is slow: the phone's network may not lead to
 * the internet, as on a train. Then the app is offline until the gateway responds again.
 */
export async function checkReachability(): Promise<void> {
  if (isChecking || appFeaturesVar().isOffline) return;
  isChecking = true;
  const countBefore = responseCount;
  // On a slow connection, this check is queued behind other requests, whose responses count too.
  while (!(await pingGateway()) && (responseCount === countBefore || !hasNetwork)) {
    // In the background, the system itself cuts the connection.
    if (foreground.get() !== 'background') setAppFeatures({ isOffline: true });
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
  }
  isChecking = false;
  hasNetwork = true;
  if (appFeaturesVar().isOffline) setAppFeatures({ isOffline: false });
}
