import { getLinkingURL } from 'expo-linking';
import { Linking } from 'react-native';

import type { IncomingLinks } from '@/platform/incomingLinks.types';
import { system } from '@/platform/system';

/** If a Braze notification starts the app, its link is opened too early for React Native. */
const readOnIphone = async () => (await Linking.getInitialURL()) ?? getLinkingURL();

/** Read only once: later, Expo returns the latest link, not the one that started the app. */
let onIphone: ReturnType<IncomingLinks['getInitial']> | undefined;

export const incomingLinks: IncomingLinks = {
  getInitial: () => (system.os === 'ios' ? (onIphone ??= readOnIphone()) : Linking.getInitialURL()),
  subscribe: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
