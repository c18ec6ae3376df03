/** The navigation library hears the phone's own back button. */
export const useBackButton = () => undefined;
