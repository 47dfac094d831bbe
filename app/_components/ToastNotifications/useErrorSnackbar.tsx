import { isValidElement, useCallback } from 'react';
import { DefaultToast } from './DefaultToast';
import { ToastVariant } from './ToastBox';
import { useSnackbar } from './useSnackbar';

/** Shows errors as toasts at the bottom. */
export function useErrorSnackbar() {
  const { enqueueSnackbar } = useSnackbar();
  const enqueueError = useCallback(
    (error: unknown) => {
      enqueueSnackbar(isValidElement(error) ? error : String(error), {
        anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
        content: (key, message) => (
          <DefaultToast id={key} text={message} variant={ToastVariant.error} />
        ),
      });
    },
    [enqueueSnackbar],
  );
  return { enqueueError };
}
