import type { Ref } from 'react';

import type { PickedFile } from '@/platform/documentPicker';

export type CameraRef = {
  /**
   * Takes an upright photo, a JPEG of the given quality from 0 to 1. The caller deletes its file. Null when
   * the user has changed their mind.
   */
  takePhoto: (quality: number) => Promise<PickedFile | null>;
};

export type CameraProps = {
  ref: Ref<CameraRef>;
  hasFlash: boolean;
  /** It photographs cards, whose small letters must be sharp. */
  isForCard?: boolean;
  /** There is no camera to look through, or it does not start. */
  onMissing: () => void;
};
