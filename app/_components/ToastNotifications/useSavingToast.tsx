import { faSpinner } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { useCallback, useLayoutEffect } from 'react';
import { ToastBox } from './ToastBox';
import { BLOCKING_KEY, type ToastOptions } from './toastQueue';
import { useSnackbar } from './useSnackbar';

interface SavingToastOptions {
  message: string;
  /** Leaves showing and closing to the caller. */
  triggerOnCallback: boolean;
}

const blocking: ToastOptions = {
  key: BLOCKING_KEY,
  persist: true,
  transitionDuration: { enter: 100, exit: 100 },
  content: (_key, message) => (
    <ToastBox role="status" boxWidth="100%">
      <Text>{message}</Text>
      <SpinnerIcon icon={faSpinner} spin />
    </ToastBox>
  ),
};

/** Blocks the page with a message while something is saved. */
export function useSavingToast({ message, triggerOnCallback }: SavingToastOptions) {
  const { enqueueSnackbar, closeSnackbar } = useSnackbar();
  const displayMessage = useCallback(
    () => enqueueSnackbar(message, blocking),
    [enqueueSnackbar, message],
  );
  // A layout effect, so that the page is blocked before the second click of a double click. The
  // cleanup closes immediately: a delayed close would also remove the next message mid-save.
  useLayoutEffect(() => {
    if (triggerOnCallback) return;
    const key = displayMessage();
    return () => closeSnackbar(key);
  }, [triggerOnCallback, displayMessage, closeSnackbar]);
  return { displayMessage };
}

const Text = styled(T6)`
  padding: 0.5rem;
`;

const SpinnerIcon = styled(Glyph)`
  margin-right: 0.5rem;
  font-size: 1.25rem;
`;
