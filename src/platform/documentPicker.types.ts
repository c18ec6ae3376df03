export type PickedFile = {
  /** Where the app can read it. */
  uri: string;
  name?: string;
  /** Its content type, as the phone knows it. */
  type?: string;
  /** In bytes. */
  size?: number;
};

/** Lets the user pick a PDF or an image; null if they cancel. Rejects if it can't be read. */
export type PickDocument = () => Promise<PickedFile | null>;
