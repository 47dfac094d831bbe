/*
 * Turns a drag on the calendar into a prefilled post. A given room is fetched first, then the
 * composer opens with that room and the times from `newEventTime`, and at last the modal closes.
 */
import { useModal } from 'app/_components/Modals/ModalContext';
import { AddPostType } from 'app/_components/Post/AddPostType';
import { useOpenComposer } from 'app/_components/Post/useOpenComposer';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useLazyRoom } from 'app/vantor/hooks/rooms/query/useLazyRoom';
import { type DraggedRange, newEventTime } from './newEventTime';

/** Opens the composer with an event on the dragged days. */
export function useCreateNewEventPost() {
  const { getRoom } = useLazyRoom();
  const openComposer = useOpenComposer();
  const { closeModal } = useModal();
  const { translate } = useTranslation();

  async function createNewEvent({ event, roomId }: { event: DraggedRange; roomId?: number }) {
    // `MissingDataNotice` reports a failure.
    const room = roomId ? (await getRoom({ roomId }).catch(() => undefined))?.getRoom : undefined;
    // Without a `roomId` the composer opens with no room chosen. A room that was asked for but not
    // found ends it here, with the modal still open.
    if (roomId && !room) return;
    openComposer(AddPostType.Regular, {
      room: room && { id: room.id, name: room.name, iconUrl: room.iconUrl },
      filterEventRooms: true,
      content: {
        title: translate('new_event'),
        form: { event_datetime: { name: 'event_datetime', value: newEventTime(event) } },
      },
    });
    closeModal();
  }
  return { createNewEvent };
}
