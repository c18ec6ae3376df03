export type HandedFile = {
  /** Without a folder. */
  name: string;
  type: string;
  /** In Base64. */
  content: string;
};

/** How a document leaves the app. Both fail when it could not. */
export type HandOver = {
  /** Puts it among the phone's downloads. */
  save: (file: HandedFile) => Promise<void>;
  /** Offers it to other apps; settles when the user has chosen one, or none. */
  share: (file: HandedFile, title: string) => Promise<void>;
};
