/** Browsers have no splash screen. */
export const keepSplash = () => undefined;
export const hideSplash = () => undefined;
