/** The links that open the app. */
export type IncomingLinks = {
  /** The link that started the app. */
  getInitial: () => Promise<string | null | undefined>;
  /** A link opened while the app runs. */
  subscribe: (listener: (url: string) => void) => () => void;
};
