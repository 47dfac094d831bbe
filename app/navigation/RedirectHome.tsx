/*
 * Queues the error from an effect while rendering the redirect, so a caller only has to return
 * this instead of its content.
 */
import { useEffect } from 'react';
import { useErrorSnackbar } from '../_components/ToastNotifications/useErrorSnackbar';
import { routes } from './routes';
import { Redirect } from './routing/Redirect';

/** Redirects home with an error toast. */
export function RedirectHome({ message }: { message: string }) {
  const { enqueueError } = useErrorSnackbar();
  useEffect(() => enqueueError(message), [enqueueError, message]);
  return <Redirect to={routes.home} />;
}
