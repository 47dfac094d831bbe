import { isEnglish } from 'app/_helpers/localDate';
import { useErrorText } from 'app/vantor/hooks/shared/useErrorText';
import { isValidElement, useCallback } from 'react';
import { DefaultToast } from './DefaultToast';
import { ToastVariant } from './ToastBox';
import { useSnackbar } from './useSnackbar';

/** Shows errors as toasts, by default at the bottom. */
export function useErrorSnackbar() {
  const { enqueueSnackbar } = useSnackbar();
  const errorText = useErrorText();
  const enqueueError = useCallback(
    (error: unknown, vertical: 'top' | 'bottom' = 'bottom') => {
      const name = isEnglish() && error instanceof Error ? 'Error: ' : '';
      enqueueSnackbar(isValidElement(error) ? error : name + errorText(error), {
        anchorOrigin: { vertical, horizontal: 'center' },
        content: (key, message) => (
          <DefaultToast id={key} text={message} variant={ToastVariant.error} />
        ),
      });
    },
    [enqueueSnackbar, errorText],
  );
  /** Shows what a caught error says, without "Error:". */
  const enqueueMessageOf = useCallback(
    (error: unknown) => enqueueError(errorText(error)),
    [enqueueError, errorText],
  );
  return { enqueueError, enqueueMessageOf };
}
