/**
 * Android takes the picture for its list of open apps before the app can hide anything: while the
 * screen is private, there is none.
 */
export type SetPrivateScreen = (isPrivate: boolean) => void;
