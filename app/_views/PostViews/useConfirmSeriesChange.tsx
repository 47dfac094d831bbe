import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { asEventDatetime } from 'app/_components/Post/fieldTypes/EventDatetime/EventDatetimeValue';
import { canDropOccurrences } from 'app/_components/Post/fieldTypes/EventDatetime/Repeat/series';
import { FieldType } from 'app/_components/Post/fieldTypes/FieldType';
import { savedValue } from 'app/_components/Post/PostContext/savedValue';
import type { ChangedContent } from 'app/_components/Post/PostContext/types';
import { Translate } from 'app/_translate';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';

/** Asks before a save that can delete occurrences of a series, and the answers to them. */
export function useConfirmSeriesChange() {
  const { openModal } = useModal();
  return async (saved: KnownPost, { content }: { content: ChangedContent }) => {
    const before = asEventDatetime(savedValue(saved, FieldType.eventDatetime));
    const after = asEventDatetime(content.form?.[FieldType.eventDatetime]?.value);
    if (!before || !after || !canDropOccurrences(before, after)) return true;
    return new Promise<boolean>((resolve) =>
      openModal(
        ModalType.confirmAction,
        { permanent: true },
        {
          message: <Translate id="series_can_lose_answers" />,
          confirmAction: () => resolve(true),
          cancelAction: () => resolve(false),
        },
      ),
    );
  };
}
