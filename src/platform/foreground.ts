import { AppState, type AppStateStatus } from 'react-native';

/** The app's state: "active", "inactive" or "background". */
export const foreground = {
  get: () => AppState.currentState,
  subscribe: (listener: (state: AppStateStatus) => void): (() => void) => {
    const subscription = AppState.addEventListener('change', listener);
    return () => subscription.remove();
  },
};
