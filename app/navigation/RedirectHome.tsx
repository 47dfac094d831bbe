import { useErrorSnackbar } from 'app/_components/ToastNotifications';
import { useEffect } from 'react';
import { routes } from './routes';
import { Redirect } from './routing/Redirect';

/** Redirects home with an error toast. */
export function RedirectHome({ message }: { message: string }) {
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => enqueueError(message), [enqueueError, message]);
  return <Redirect to={routes.home} />;
}
