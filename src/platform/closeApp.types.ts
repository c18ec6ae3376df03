/** Closes the app on Android. iOS leaves that to the user. */
export type CloseApp = () => void;
