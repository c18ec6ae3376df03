/** Begins every test id of this kit; the part's name follows. */
export const testIdPrefix = 'tivra-uikit-';
