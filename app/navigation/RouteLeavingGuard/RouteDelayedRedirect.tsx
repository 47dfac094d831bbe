import { useLeavePrompt } from 'app/_helpers/leavePrompts';
import { DELAY_REDIRECT } from './delayedRedirect';

/** Briefly delays any navigation away from the screen. */
export function RouteDelayedRedirect() {
  useLeavePrompt(DELAY_REDIRECT);
  return null;
}
