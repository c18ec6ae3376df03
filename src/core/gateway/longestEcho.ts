/** The gateway may still be at work for so long when a proxy has given up, or the line broke. */
export const LONGEST_ECHO = 15_000;
/** When it has answered itself, little can follow. */
export const SHORT_ECHO = 3000;
