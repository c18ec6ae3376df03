export type PdfViewProps = {
  /** A PDF as a data URL. */
  uri: string;
  onError: () => void;
};
