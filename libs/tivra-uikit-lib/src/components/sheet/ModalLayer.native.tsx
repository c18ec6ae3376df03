import { Modal } from 'react-native';

import type { ModalLayerProps } from './ModalLayer.types';

/** Lies over the whole app, sheets included. */
export function ModalLayer(props: ModalLayerProps) {
  return <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />;
}
