/**
 * Android takes the screenshot for its app switcher before the app can hide anything. While the
 * screen is private, there is none.
 */
export type SetPrivateScreen = (isPrivate: boolean) => void;
