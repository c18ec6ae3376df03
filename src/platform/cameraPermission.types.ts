export type CameraPermission = {
  /** Asks the user where they have not answered yet; true when photos may be taken. */
  request: () => Promise<boolean>;
};
