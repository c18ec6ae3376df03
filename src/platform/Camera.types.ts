import type { Ref } from 'react';

import type { PickedFile } from '@/platform/documentPicker';

export type CameraRef = {
  /**
   * Takes an upright JPEG photo with the given quality, from 0 to 1; null if the user cancels. The
   * caller has to delete the file.
   */
  takePhoto: (quality: number) => Promise<PickedFile | null>;
};

export type CameraProps = {
  ref: Ref<CameraRef>;
  isFlashOn: boolean;
  /** For photos of cards, whose small print must be sharp. */
  isForCard?: boolean;
  /** There is no camera, or it doesn't start. */
  onMissing: () => void;
};
