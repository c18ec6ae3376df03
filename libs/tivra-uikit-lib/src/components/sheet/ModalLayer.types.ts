import type { ReactNode } from 'react';
import type { ModalProps } from 'react-native';

export interface ModalLayerProps extends Pick<ModalProps, 'testID'> {
  onShow?: () => void;
  onRequestClose: () => void;
  children: ReactNode;
}
