export { BottomModal, type BottomModalProps } from './BottomModal';
export { BottomModalV2, type BottomModalV2Props, type BottomModalV2Ref } from './BottomModalV2';
