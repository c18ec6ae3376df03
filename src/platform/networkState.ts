import type { NetworkState } from '@/platform/networkState.types';

const isOnline = () => typeof document === 'undefined' || navigator.onLine;

export const networkState: NetworkState = {
  get: async () => isOnline(),
  subscribe: (listener) => {
    const tell = () => listener(isOnline());
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    tell();
    return () => {
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
