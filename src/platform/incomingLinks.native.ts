import { Linking } from 'react-native';

import type { IncomingLinks } from '@/platform/incomingLinks.types';

export const incomingLinks: IncomingLinks = {
  getInitial: () => Linking.getInitialURL(),
  subscribe: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
