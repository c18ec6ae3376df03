export type PdfViewProps = {
  /** A PDF as a data address. */
  uri: string;
  onError: () => void;
};
