export { SideModal, type SideModalProps, type SideModalRef } from './SideModal';
