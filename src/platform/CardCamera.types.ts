import type { Ref } from 'react';

export type CardCameraRef = {
  /**
   * Takes a photo and gives the lines of text on it, read on this device; nothing when the user has
   * changed their mind. No photo is left behind, whatever happens.
   */
  readLines: () => Promise<string[] | undefined>;
};

export type CardCameraProps = {
  ref: Ref<CardCameraRef>;
  hasFlash: boolean;
  /** There is no camera to look through. */
  onMissing: () => void;
};
