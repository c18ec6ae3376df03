/** Phones move the screens of a stack themselves. */
export const moveScreens = undefined;
