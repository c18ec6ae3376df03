/** Whether the phone has a network. */
export type NetworkState = {
  get: () => Promise<boolean>;
  /** Reports the current state at once, then each change. Returns the unsubscribe function. */
  subscribe: (listener: (hasNetwork: boolean) => void) => () => void;
};
