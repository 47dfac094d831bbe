import { history } from 'app/_helpers/history';
import { useRootContext } from 'app/Root/RootContext';
import { startTransition, useCallback } from 'react';

/** Leads a member with a fresh session into the app. */
export function useEnterApp() {
  const { setLoggedIn } = useRootContext();
  return useCallback(
    (target: string) =>
      // In one transition: the signed-in screens must never see an address of the sign-in screens.
      startTransition(() => {
        setLoggedIn(true);
        // Going back must not lead to the form: for a member there is no such address.
        void history.replace(target);
      }),
    [setLoggedIn],
  );
}
