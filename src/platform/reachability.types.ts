/** Whether the internet answers; null while nobody knows. */
export type Reachable = boolean | null;

export type Reachability = {
  get: () => Promise<Reachable>;
  /** Tells the current state at once and then each change; returns how to stop that. */
  subscribe: (listener: (isReachable: Reachable) => void) => () => void;
};
