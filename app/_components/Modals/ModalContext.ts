import { createContext, useContext } from 'react';
import type { ModalOptions } from './ModalOptions';
import type { ModalType } from './ModalType';
import type { ModalBodyProps } from './modalMap';

/** The body props may be left out only if all of them are optional. */
type ModalArguments<Body> =
  Record<never, never> extends Body
    ? [modalProps?: ModalOptions, modalBodyProps?: Body]
    : [modalProps: ModalOptions | undefined, modalBodyProps: Body];

export interface ModalContextValue {
  isOpen: boolean;
  /** The path at which the latest dialog was opened if it is an iframe dialog, else empty. */
  modalHasRoute: string;
  openModal: <Kind extends ModalType>(
    modalType: Kind,
    ...props: ModalArguments<ModalBodyProps<Kind>>
  ) => void;
  /** Closes the top dialog. */
  closeModal: () => void;
  /** Uncovers the page: closes every dialog but the permanent ones. Call `settleDialogs` first. */
  closeAllModals: () => void;
  /** Closes the dialogs that were opened at any other path. */
  closeModalsOnNavigation: (path: string) => void;
}

const WARNING_MESSAGE = 'You have to set up Modal Provider in the root of your App';
const warn = () => console.log(WARNING_MESSAGE);

/** The value above the outermost provider. */
export const noProvider: ModalContextValue = {
  isOpen: false,
  modalHasRoute: '',
  openModal: warn,
  closeModal: warn,
  closeAllModals: warn,
  closeModalsOnNavigation: warn,
};

export const ModalContext = createContext(noProvider);

/** Opens and closes the dialogs of the nearest provider above. */
export const useModal = () => useContext(ModalContext);
