export type CameraPermission = {
  /** Asks the user unless they have already answered. True if photos may be taken. */
  request: () => Promise<boolean>;
};
