/** A phone's app brings its fonts with it. */
export const fetchFonts = () => undefined;
