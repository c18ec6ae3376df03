export type WebViewProps = {
  url: string;
  /** Answers whether the page may go there. A browser tells only once it has arrived. */
  mayOpen: (address: string, isWholePage: boolean) => boolean;
  /** Answer any site that asks for a name and a password while they are given. */
  credentials?: { username: string; password: string };
  onLoad: () => void;
  onError: () => void;
};
