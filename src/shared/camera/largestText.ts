/** Maximum font scale on camera pages: larger text would cover the preview or hide the shutter. */
export const LARGEST_TEXT = 1.3;
