import { useTranslate } from 'app/_translate';
import { RouteLeavingGuard } from 'app/navigation/RouteLeavingGuard/RouteLeavingGuard';

export function UnsavedChangesGuard({ when }: { when: boolean }) {
  const message = useTranslate({ id: 'unsaved_changes_label' });
  return <RouteLeavingGuard when={when} message={message} />;
}
