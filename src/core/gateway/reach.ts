import { ask } from '@/platform/ask';
import { foreground } from '@/platform/foreground';

import { config } from '../config';
import { appFeaturesVar, setAppFeatures } from '../records/appFeatures';

/** How long one question may take before the gateway counts as out of reach. */
const TIME_LIMIT = 10_000;
/** Between two questions. */
const PAUSE = 5000;

let hasNetwork = true;
let isChecking = false;
let answers = 0;

/** False when certainly nothing leaves the phone. True does not mean that the gateway is in reach. */
export const canSend = () => hasNetwork;

/** Called with what the phone says of its network. */
export function hearNetwork(isThere: boolean) {
  if (isThere === hasNetwork) return;
  hasNetwork = isThere;
  // Some phones do not tell when the network is back: then this finds out.
  if (!isThere) void checkReach();
  setAppFeatures({ isOffline: !isThere });
}

/** Called for every answer of the gateway, errors included. */
export const hearAnswer = () => void (answers += 1);

/** Sends an empty call. The gateway refuses it, but any answer shows that it is in reach. */
const isInReach = () =>
  ask(config.endpoint, { method: 'POST' }, TIME_LIMIT, (response) => response.text()).then(
    () => true,
    () => false,
  );

/**
 * Call this when a call to the gateway has failed or is slow: the phone may be in a network that does not
 * lead to the internet, as in a train. Then the app is offline until the gateway answers again.
 */
export async function checkReach(): Promise<void> {
  if (isChecking || appFeaturesVar().isOffline) return;
  isChecking = true;
  const known = answers;
  // On a slow line this question waits behind other calls. An answer to one of those counts as well.
  while (!(await isInReach()) && (answers === known || !hasNetwork)) {
    // In the background the phone itself cuts the app off.
    if (foreground.get() !== 'background') setAppFeatures({ isOffline: true });
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
  }
  isChecking = false;
  hasNetwork = true;
  if (appFeaturesVar().isOffline) setAppFeatures({ isOffline: false });
}
