/** Maximum font scale on camera pages: larger text would cover the preview or hide the shutter. */
export const MAX_FONT_SCALE = 1.3;
