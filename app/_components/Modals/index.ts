export { useModal } from './ModalContext';
export { ModalContainerType } from './ModalOptions';
export { ModalProvider } from './ModalProvider';
export { ModalType } from './ModalType';
