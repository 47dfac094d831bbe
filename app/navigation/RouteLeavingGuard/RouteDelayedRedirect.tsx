import { useLeavePrompt } from 'app/_helpers/leavePrompts';
import { DELAY_REDIRECT } from './delayedRedirect';

/** Holds each departure from a screen for a moment. */
export function RouteDelayedRedirect() {
  useLeavePrompt(DELAY_REDIRECT);
  return null;
}
