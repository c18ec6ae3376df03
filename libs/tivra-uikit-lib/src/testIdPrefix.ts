/** Prefix of all test ids of this kit, followed by the component's name. */
export const testIdPrefix = 'tivra-uikit-';
