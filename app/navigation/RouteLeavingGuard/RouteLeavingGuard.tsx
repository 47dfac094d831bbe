import { useLeavePrompt } from 'app/_helpers/leavePrompts';

const UNSAVED = 'Are you sure you want to leave this route unsaved?';

interface RouteLeavingGuardProps {
  /** Whether there is something to lose. */
  when?: boolean;
  message?: string;
}

/** Asks the member before a screen with unsaved content is left. */
export function RouteLeavingGuard({ when = true, message = UNSAVED }: RouteLeavingGuardProps) {
  useLeavePrompt(message, when);
  return null;
}
