export type WebViewProps = {
  url: string;
  /** Answers whether the page may go there. A browser tells only once it has arrived. */
  mayOpen: (address: string) => boolean;
  onLoad: () => void;
  onError: () => void;
};
