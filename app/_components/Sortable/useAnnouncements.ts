import type { DragEndEvent, DragOverEvent, DragStartEvent } from '@dnd-kit/dom';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';

/** What screen readers say as items move. The callbacks always read the latest order. */
export function useAnnouncements(labels: [id: number | string, label: string][]) {
  const { translate } = useTranslation();
  const latest = useLatest(labels);

  const say = (phrase: PhraseId, item?: { id: unknown } | null, place = item) => {
    const items = latest.current;
    return translate(phrase, {
      name: items.find(([id]) => id === item?.id)?.[1],
      position: items.findIndex(([id]) => id === place?.id) + 1,
      total: items.length,
    });
  };

  const duringDrag = {
    screenReaderInstructions: { draggable: translate('sort_instructions') },
    announcements: {
      dragstart: ({ operation }: DragStartEvent) => say('sort_picked_up', operation.source),
      dragover: ({ operation: { source, target } }: DragOverEvent) =>
        target && target.id !== source?.id ? say('sort_moved', source, target) : undefined,
      dragend: ({ operation, canceled }: DragEndEvent) =>
        say(canceled ? 'sort_cancelled' : 'sort_dropped', operation.source),
    },
  };
  return { say, duringDrag };
}
