import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { LongList } from 'app/_components/LongList/LongList';
import { useTranslation } from 'app/_translate/TranslationContext';
import { RoomVisibility, useRooms } from 'app/vantor/hooks/rooms/query/useRooms';
import { Spinner } from 'lib/components/Spinner';
import { useMemo, useState } from 'react';
import { RoomSettingRow } from './RoomSettingRow';

/** The signed-in member's rooms, each with its home feed switch. */
export function HomefeedRoomSettings() {
  const { translate } = useTranslation();
  // Administrators may have hidden or locked rooms since the list was cached.
  const {
    data: rooms,
    loading,
    error,
  } = useRooms(RoomVisibility.publicPrivate, {
    fetchPolicy: 'cache-and-network',
  });
  const [search, setSearch] = useState('');
  const shown = useMemo(
    () => rooms.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase())),
    [rooms, search],
  );

  if (error && !rooms.length) return null;
  if (loading && !rooms.length) {
    const text = `${translate('loading_homefeed_room_settings')}...`;
    return <Spinner isRelative size={40} text={text} />;
  }
  return (
    <>
      <ClearableInput
        label={translate('display_posts_in_homefeed_from_rooms')}
        searchLabel={translate('find_rooms_in_list')}
        value={search}
        onInputChange={setSearch}
      />
      <LongList
        items={shown}
        refreshRows={undefined}
        renderItem={(room) => <RoomSettingRow room={room} />}
      />
    </>
  );
}
