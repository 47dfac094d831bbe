import { useRootContext } from 'app/_helpers/auth/RootContext';
import { history } from 'app/_helpers/history';
import { startTransition, useCallback } from 'react';

/** Returns a function that switches to the signed-in app and navigates to a path. */
export function useEnterApp() {
  const { setLoggedIn } = useRootContext();
  return useCallback(
    (target: string) =>
      // One transition, so that the signed-in screens never render with a sign-in URL.
      startTransition(() => {
        setLoggedIn(true);
        // Replace, so that Back doesn't return to the form, which has no route once signed in.
        void history.replace(target);
      }),
    [setLoggedIn],
  );
}
