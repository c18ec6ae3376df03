/** Ends the app on Android. An iPhone lets its owner alone do that. */
export type CloseApp = () => void;
