import type { ReactNode } from 'react';

/** `classic` has a title row and a close button, `slim` neither. */
export const ModalContainerType = { slim: 'slim', classic: 'classic' } as const;
export type ModalContainerType = keyof typeof ModalContainerType;

/** Options for the frame around a dialog's body. */
export interface ModalOptions {
  title?: ReactNode;
  /** CSS width of the box; without it the box is as wide as its body. */
  width?: string;
  /** Light neutral background instead of white. */
  secondary?: boolean;
  /** The body reaches to the edges, and the close button sits over the corner. */
  noPadding?: boolean;
  fullScreen?: boolean;
  /**
   * Only the body or the caller can close the dialog. With "form", the body's Cancel does nothing
   * but close it, so that Back on a phone and a navigation may do the same.
   */
  permanent?: boolean | 'form';
  /** A history entry of its own shows the dialog, so that Back leaves that instead. */
  hasOwnEntry?: boolean;
  hideCloseButton?: boolean;
  blurBackground?: boolean;
  transition?: 'fade' | 'slide';
  noAnimation?: boolean;
  containerType?: ModalContainerType;
  /** Shows `standIn` instead of a spinner while the body lazy-loads. */
  hideLazyLoader?: boolean;
  standIn?: ReactNode;
}
