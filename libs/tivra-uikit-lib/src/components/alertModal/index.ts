export { AlertModal, type AlertModalProps, type AlertModalRef } from './AlertModal';
export { AlertModalType } from './AlertModalType';
