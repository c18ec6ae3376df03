import {
  Identify,
  identify,
  init,
  reset,
  setDeviceId,
  setUserId,
  track,
} from '@amplitude/analytics-react-native';

import { isServiceConnected } from '@/platform/connectedServices';
import { recordedProductAnalytics } from '@/platform/recordedServices';
import type { EventProperties, ProductAnalytics } from '@/platform/vendors.types';

function describeUser(userProperties: EventProperties): Identify {
  const description = new Identify();
  for (const [name, value] of Object.entries(userProperties)) {
    if (typeof value === 'string') description.set(name, value);
  }
  return description;
}

const amplitude: ProductAnalytics = {
  init: (apiKey) =>
    init(apiKey, undefined, { serverZone: 'EU', trackingOptions: { adid: false } }).promise,
  track: (name, properties, options) => void track(name, properties, options),
  setUserId: (userId) => setUserId(userId),
  setDeviceId: (deviceId) => setDeviceId(deviceId),
  identify: (userProperties) => void identify(describeUser(userProperties)),
  reset: () => reset(),
};

export const productAnalytics = isServiceConnected('amplitude')
  ? amplitude
  : recordedProductAnalytics;
