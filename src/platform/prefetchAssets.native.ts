/** On phones, everything is part of the app. */
export const prefetchAssets = () => undefined;
