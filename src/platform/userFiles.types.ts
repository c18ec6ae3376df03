/** Deletes the files created for the user: documents to upload, and shared files. */
export type DeleteUserFiles = () => void;
