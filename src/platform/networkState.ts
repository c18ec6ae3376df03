import type { NetworkState } from '@/platform/networkState.types';

const isOnline = () => typeof document === 'undefined' || navigator.onLine;

export const networkState: NetworkState = {
  get: async () => isOnline(),
  subscribe: (listener) => {
    const notify = () => listener(isOnline());
    window.addEventListener('online', notify);
    window.addEventListener('offline', notify);
    notify();
    return () => {
      window.removeEventListener('online', notify);
      window.removeEventListener('offline', notify);
    };
  },
};
