import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete';
import { SearchType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { type NewsletterRoom, useNewsletterSettingsContext } from './NewsletterSettingsContext';

const roomOf = ({ typeSpecificProps }: SearchEntity) =>
  typeSpecificProps as unknown as NewsletterRoom;

export function NewsletterRooms() {
  const { newsletter, setRoomsAssociated } = useNewsletterSettingsContext();
  return (
    <AsyncSearchAutoComplete
      padded
      type={SearchType.room}
      label="Select which room posts to use for newsletter"
      value={newsletter.roomAssociated.map(getSearchRoomEntity)}
      onStateChange={(entries) => setRoomsAssociated(entries.map(roomOf))}
    />
  );
}
