export type BackButton = {
  /**
   * Hears each press of Android's back button until the returned function is called. The latest
   * listener hears it first, and the first that returns true is the last.
   */
  subscribe: (listener: () => boolean) => () => void;
};
