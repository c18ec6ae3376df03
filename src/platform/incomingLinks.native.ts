import { getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

import type { IncomingLinks } from '@/platform/incomingLinks.types';
import { system } from '@/platform/system';

/** React Native misses the link of a Braze notification that starts the app; Expo doesn't. */
const readInitialLinkOnIos = async () => (await Linking.getInitialURL()) ?? getLinkingURL();

/** Read only once: later, Expo returns the latest link, not the one that started the app. */
let initialLinkOnIos: ReturnType<IncomingLinks['getInitial']> | undefined;

export const incomingLinks: IncomingLinks = {
  getInitial: () =>
    system.os === 'ios' ? (initialLinkOnIos ??= readInitialLinkOnIos()) : Linking.getInitialURL(),
  subscribe: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
