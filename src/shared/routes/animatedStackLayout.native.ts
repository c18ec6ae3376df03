/** Phones animate a stack's transitions natively. */
export const animatedStackLayout = undefined;
