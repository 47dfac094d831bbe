import { useErrorSnackbar } from 'app/_components/ToastNotifications';
import { useHistory } from 'app/_helpers/history';
import { routes } from 'app/navigation/routes';
import { useEffect, useEffectEvent } from 'react';

/** Leads home from a list that the member can't see, and says why. */
export function useLeaveOnError(error: Error | undefined) {
  const { enqueueError } = useErrorSnackbar();
  const { push } = useHistory();
  const leave = useEffectEvent((reason: Error) => {
    // The error itself would be shown under the name of its class.
    enqueueError(reason.message);
    void push(routes.home);
  });
  useEffect(() => {
    if (error) leave(error);
  }, [error]);
}
