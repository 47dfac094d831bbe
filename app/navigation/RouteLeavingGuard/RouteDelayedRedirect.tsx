import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { DELAY_REDIRECT } from './delayedRedirect';

/** Briefly delays any navigation away from the screen. */
export function RouteDelayedRedirect() {
  useUnsavedWork(true, { message: DELAY_REDIRECT, before: 'navigation' });
  return null;
}
