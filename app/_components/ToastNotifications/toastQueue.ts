import type { ReactNode } from 'react';

export interface ToastAnchor {
  vertical: 'top' | 'bottom';
  horizontal: 'left' | 'center' | 'right';
}

export interface ToastOptions {
  /** Several toasts may share one; closing it closes them all. */
  key?: string;
  anchorOrigin?: ToastAnchor;
  /** Stays until it is closed. */
  persist?: boolean;
  /** Mounts the content even while there is no room for it, since it does the toast's work. */
  worksUnseen?: boolean;
  /** Milliseconds. */
  autoHideDuration?: number;
  /** Milliseconds. */
  transitionDuration?: { enter: number; exit: number };
  /** Renders the whole toast instead of the default one. */
  content?: (key: string, message: ReactNode) => ReactNode;
}

export interface Toast extends Omit<ToastOptions, 'key'> {
  /** Distinguishes toasts that share a key. */
  id: number;
  key: string;
  message: ReactNode;
  /** Still on screen, playing its exit animation. */
  leaving?: boolean;
}

/** In order of arrival. The first ones are on screen, the others wait until one of them has gone. */
export type ToastQueue = readonly Toast[];

export type ToastChange =
  | { type: 'enqueue'; toast: Toast }
  /** Closes all toasts with the key, queued ones too; without a key, all that are on screen. */
  | { type: 'close'; key?: string }
  | { type: 'timedOut'; id: number }
  | { type: 'gone'; id: number }
  | { type: 'clear' };

/** A toast under this key blocks the page until it is closed. */
export const BLOCKING_KEY = 'showBackdrop';

const MAX_ON_SCREEN = 10;

export const onScreen = (queue: ToastQueue) => queue.slice(0, MAX_ON_SCREEN);

const leave = (toast: Toast): Toast => ({ ...toast, leaving: true });

export function changeToasts(queue: ToastQueue, change: ToastChange): ToastQueue {
  switch (change.type) {
    case 'enqueue':
      return [...queue, change.toast];
    case 'close': {
      const isMeant = ({ key }: Toast) => change.key === undefined || key === change.key;
      const shown = onScreen(queue).map((toast) => (isMeant(toast) ? leave(toast) : toast));
      const waiting = queue.slice(MAX_ON_SCREEN);
      return [...shown, ...waiting.filter(({ key }) => key !== change.key)];
    }
    case 'timedOut':
      return queue.map((toast) => (toast.id === change.id ? leave(toast) : toast));
    case 'gone':
      return queue.filter(({ id }) => id !== change.id);
    case 'clear':
      return [];
  }
}
