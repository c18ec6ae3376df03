export type BackButton = {
  /**
   * Listens to Android's back button until the returned function is called. The latest listener is
   * called first; one that returns true keeps the others from being called.
   */
  subscribe: (listener: () => boolean) => () => void;
};
