import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';

export type Folder = Room['folders'][number];

const ROOM_SETTINGS_ALLOWED_TO_POST = ['posting', 'posting_commenting', 'wiki'];
const CHAT_TYPES = ['directMessage', 'chat'];
const EVENT_FORM_TYPES = ['event', 'event_vo'];

/** Whether the composer may preselect this room for a member. */
export function mayPostIn(room: Room, memberId: number) {
  if (CHAT_TYPES.includes(room.type ?? '')) return false;
  const settings = room.typeSpecificProps?.settings ?? [];
  return (
    room.admins.some(({ id }) => id === memberId) ||
    settings.some(({ key = '' }) => ROOM_SETTINGS_ALLOWED_TO_POST.includes(key))
  );
}

interface FolderFilter {
  eventsOnly?: boolean;
  /** A stored post can't change its form. */
  stored?: { formId?: number };
}

export const offeredFolders = (folders: Folder[], { eventsOnly, stored }: FolderFilter) =>
  folders
    .filter(({ form }) => !eventsOnly || EVENT_FORM_TYPES.includes(form?.type ?? ''))
    .filter(({ form }) => !stored || (form && form.id === stored.formId));

export const getSearchFolderEntity = (folder: Folder): SearchEntity => ({
  __typename: 'SearchEntity',
  id: `folder-${folder.id}`,
  label: folder.name,
  typeSpecificProps: { ...folder },
});

/** The id of the room or folder in a single picker's selection; null if it is empty. */
export const chosenId = ([entry]: SearchEntity[]) => Number(entry?.typeSpecificProps?.id) || null;
