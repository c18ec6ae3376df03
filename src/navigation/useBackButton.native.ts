/** React Navigation already handles the phone's back button. */
export const useBackButton = () => undefined;
