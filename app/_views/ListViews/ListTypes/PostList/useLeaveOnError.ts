import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useHistory } from 'app/_helpers/history';
import { routes } from 'app/navigation/routes';
import { useEffect, useEffectEvent } from 'react';

/** Shows the error in a toast and redirects home when a list fails to load. */
export function useLeaveOnError(error: Error | undefined) {
  const { enqueueError } = useErrorSnackbar();
  const { push } = useHistory();
  const leave = useEffectEvent((reason: Error) => {
    // Passing the error object would prefix the message with its class name.
    enqueueError(reason.message);
    void push(routes.home);
  });
  useEffect(() => {
    if (error) leave(error);
  }, [error]);
}
