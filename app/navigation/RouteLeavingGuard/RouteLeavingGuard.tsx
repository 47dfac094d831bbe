import { useUnsavedWork } from 'app/_helpers/unsavedWork/unsavedWork';
import { useTranslate } from 'app/_translate';

interface RouteLeavingGuardProps {
  /** Whether there is something to lose. */
  when?: boolean;
  message?: string;
}

/** Asks the member before a screen with unsaved content is left. */
export function RouteLeavingGuard({ when = true, message }: RouteLeavingGuardProps) {
  const question = useTranslate({ id: 'leave_unsaved_question' });
  useUnsavedWork(when, { message: message ?? question });
  return null;
}
