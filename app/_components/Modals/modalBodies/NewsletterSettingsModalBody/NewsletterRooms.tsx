import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { SearchType } from 'app/types';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import { getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { useNewsletterSettingsContext } from './NewsletterSettingsContext';

export function NewsletterRooms() {
  const { newsletter, edit } = useNewsletterSettingsContext();
  return (
    <AsyncSearchAutoComplete
      padded
      type={SearchType.room}
      label="Select which room posts to use for newsletter"
      value={newsletter.roomAssociated.map(getSearchRoomEntity)}
      onStateChange={(entries) => edit({ roomAssociated: recordsOf('room', entries) })}
    />
  );
}
