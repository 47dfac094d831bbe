/*
 * Lets the user search for the rooms of a newsletter and choose several. The context holds room
 * records while the picker works with search entities, so the value is converted on the way in and
 * the choice on the way out.
 */
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchType } from 'app/types';
import { recordsOf } from 'app/vantor/hooks/search/entityRecords';
import { getSearchRoomEntity } from 'app/vantor/hooks/search/searchEntities';
import { useNewsletterSettingsContext } from './NewsletterSettingsContext';

export function NewsletterRooms() {
  const { translate } = useTranslation();
  const { newsletter, edit } = useNewsletterSettingsContext();
  return (
    <AsyncSearchAutoComplete
      multiple
      padded
      type={SearchType.room}
      label={translate('newsletter_rooms')}
      value={newsletter.roomAssociated.map(getSearchRoomEntity)}
      onStateChange={(entries) => edit({ roomAssociated: recordsOf('room', entries) })}
    />
  );
}
