export type HandedFile = {
  /** Without a folder. */
  name: string;
  type: string;
  /** In Base64. */
  content: string;
};

export type SharedMessage = {
  message: string;
  /** Of a mail. */
  subject: string;
  file?: HandedFile;
};

/** How something leaves the app. Each fails when it could not. */
export type HandOver = {
  /** Puts it among the phone's downloads. */
  save: (file: HandedFile) => Promise<void>;
  /** Offers it to other apps; settles when the user has chosen one, or none. */
  share: (file: HandedFile, title: string) => Promise<void>;
  /** The same with a message, and with a document or without. */
  shareMessage: (shared: SharedMessage) => Promise<void>;
};
