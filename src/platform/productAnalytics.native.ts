import * as Amplitude from '@amplitude/analytics-react-native';

import { isConnected } from '@/platform/connectedServices';
import { recordedProductAnalytics } from '@/platform/recordedServices';
import type { EventProperties, ProductAnalytics } from '@/platform/vendors.types';

function identify(userProperties: EventProperties) {
  const identity = new Amplitude.Identify();
  for (const [name, value] of Object.entries(userProperties)) {
    if (typeof value === 'string') identity.set(name, value);
  }
  Amplitude.identify(identity);
}

const amplitude: ProductAnalytics = {
  init: (apiKey) =>
    Amplitude.init(apiKey, undefined, { serverZone: 'EU', trackingOptions: { adid: false } })
      .promise,
  track: (name, properties, options) => void Amplitude.track(name, properties, options),
  setUserId: (userId) => Amplitude.setUserId(userId),
  setDeviceId: (deviceId) => Amplitude.setDeviceId(deviceId),
  identify,
  reset: () => Amplitude.reset(),
};

export const productAnalytics = isConnected('amplitude') ? amplitude : recordedProductAnalytics;
