/** The build puts the fonts into the app (app.config.ts), where the system finds them by name. */
export const nameFonts = () => undefined;
