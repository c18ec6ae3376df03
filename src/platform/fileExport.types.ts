export type ExportedFile = {
  /** The name of the file, without a folder. */
  name: string;
  type: string;
  /** In Base64. */
  content: string;
};

export type SharedMessage = {
  message: string;
  /** The subject, if it is sent by mail. */
  subject: string;
  file?: ExportedFile;
};

/** Ways to save and share something outside of the app. They reject if that fails. */
export type FileExport = {
  /** Saves the file to the phone's downloads. Not on iOS, where the share sheet does that. */
  save: (file: ExportedFile) => Promise<void>;
  /** Opens the system's share sheet. Resolves when the user has chosen an app, or none. */
  share: (file: ExportedFile, title: string) => Promise<void>;
  /** The same for a message, with or without a file. */
  shareMessage: (shared: SharedMessage) => Promise<void>;
};
