import { isValidElement, useCallback } from 'react';
import { DefaultToast } from './DefaultToast';
import { ToastVariant } from './ToastBox';
import { useSnackbar } from './useSnackbar';

/** Shows errors as toasts, by default at the bottom, where they cover the floating action bar. */
export function useErrorSnackbar() {
  const { enqueueSnackbar } = useSnackbar();
  const enqueueError = useCallback(
    (error: unknown, vertical: 'top' | 'bottom' = 'bottom') => {
      enqueueSnackbar(isValidElement(error) ? error : String(error), {
        anchorOrigin: { vertical, horizontal: 'center' },
        content: (key, message) => (
          <DefaultToast id={key} text={message} variant={ToastVariant.error} />
        ),
      });
    },
    [enqueueSnackbar],
  );
  return { enqueueError };
}
