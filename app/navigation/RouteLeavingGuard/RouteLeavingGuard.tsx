import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';

const UNSAVED = 'Are you sure you want to leave this route unsaved?';

interface RouteLeavingGuardProps {
  /** Whether there is something to lose. */
  when?: boolean;
  message?: string;
}

/** Asks the member before a screen with unsaved content is left. */
export function RouteLeavingGuard({ when = true, message = UNSAVED }: RouteLeavingGuardProps) {
  useUnsavedWork(when, { message });
  return null;
}
