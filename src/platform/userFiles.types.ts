/** Deletes the files that the app has made for its user: what they chose to send, what they shared. */
export type DeleteUserFiles = () => void;
