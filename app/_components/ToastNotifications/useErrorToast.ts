import { useEffect } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** Shows each new error's message as a toast. */
export function useErrorToast(error: { message: string } | undefined) {
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => {
    if (error) enqueueError(error.message);
  }, [error, enqueueError]);
}
