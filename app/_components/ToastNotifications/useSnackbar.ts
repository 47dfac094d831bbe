import { createContext, type ReactNode, useContext } from 'react';
import type { ToastOptions } from './toastQueue';

export interface Snackbar {
  /** Shows a toast and returns its key. */
  enqueueSnackbar: (message: ReactNode, options?: ToastOptions) => string;
  /** Closes the toasts under one key; without it all that are on screen. */
  closeSnackbar: (key?: string) => void;
}

const warn = () => {
  console.warn('You need to enclose your components with SnackbarProvider');
  return '';
};

export const SnackbarContext = createContext<Snackbar>({
  enqueueSnackbar: warn,
  closeSnackbar: warn,
});

/** Shows and closes the toasts of the nearest `SnackbarProvider`. */
export const useSnackbar = () => useContext(SnackbarContext);
