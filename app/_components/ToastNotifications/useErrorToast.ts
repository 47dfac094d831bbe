import { useEffect } from 'react';
import { useErrorSnackbar } from './useErrorSnackbar';

/** Shows each new error's message as a toast. */
export function useErrorToast(error: unknown) {
  const { enqueueMessageOf } = useErrorSnackbar();
  useEffect(() => {
    if (error) enqueueMessageOf(error);
  }, [error, enqueueMessageOf]);
}
