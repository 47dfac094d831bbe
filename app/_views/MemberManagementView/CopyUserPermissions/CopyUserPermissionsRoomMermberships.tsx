import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { LoadFailure } from 'app/_components/LoadFailure';
import { LongList } from 'app/_components/LongList/LongList';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { useRoomList } from 'app/vantor/hooks/rooms/query/useRoomList';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { memo, useState } from 'react';
import { useCopyUserPermissionsContext } from './CopyUserPermissionsContext';
import { isOwnerIn, toggled } from './copiedPermissions';

type ListedRoom = NonNullable<ReturnType<typeof useRoomList>['roomList']>[number];

/** The source's rooms. The search only hides rows: hidden rooms are copied too. */
export function CopyUserPermissionsRoomMermberships() {
  const { rooms, choices, choose } = useCopyUserPermissionsContext();
  const { translate } = useTranslation();
  const [search, setSearch] = useState('');
  if (!rooms.roomList) {
    if (rooms.error) return <LoadFailure error={rooms.error} onRetry={rooms.refetch} />;
    return <Spinner isRelative size={44} text={translate('loading_user_rooms')} />;
  }
  if (!rooms.roomList.length) return <T6>{translate('no_rooms_found')}</T6>;

  const text = search.toLowerCase();
  const shown = rooms.roomList.filter(
    ({ id, name }) => name.toLowerCase().includes(text) || String(id) === search,
  );
  return (
    <>
      {rooms.hasMore && (
        <T6>{translate('copied_rooms_limit', { count: rooms.roomList.length })}</T6>
      )}
      <ClearableInput
        searchLabel={translate('search_rooms_placeholder')}
        value={search}
        onInputChange={setSearch}
      />
      <LongList
        items={shown}
        refreshRows={undefined}
        renderItem={(room) => (
          <RoomCheckbox
            room={room}
            isCopied={!choices.leftOutRoomIds.includes(room.id)}
            isOwner={isOwnerIn(room, choices)}
            choose={choose}
          />
        )}
      />
    </>
  );
}

interface RoomCheckboxProps {
  room: ListedRoom;
  isCopied: boolean;
  isOwner: boolean;
  choose: ReturnType<typeof useCopyUserPermissionsContext>['choose'];
}

/** Memoised, since each choice renders the list again. */
const RoomCheckbox = memo(function RoomCheckbox(props: RoomCheckboxProps) {
  const { room, isCopied, isOwner, choose } = props;
  const { id, name, iconUrl, svgIcon } = room;
  const { translate } = useTranslation();
  return (
    <Row aria-label={name}>
      <IconImageSvgPreview src={iconUrl} svgIcon={svgIcon} size={80} border="square" />
      <Name>
        <Checkbox
          inlineLabel
          label={name}
          checked={isCopied}
          onChange={() =>
            choose(({ leftOutRoomIds }) => ({ leftOutRoomIds: toggled(leftOutRoomIds, id) }))
          }
        />
      </Name>
      <Owner>
        <Checkbox
          inlineLabel
          label={translate('make_owner')}
          checked={isOwner}
          onChange={() =>
            choose(({ ownerFlags }) => ({ ownerFlags: { ...ownerFlags, [id]: !isOwner } }))
          }
        />
      </Owner>
    </Row>
  );
});

const Row = styled.fieldset`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem;
  margin: 0.5rem 0 0;
  padding: 0;
  min-width: 0;
  border: 0;
`;

/** On a phone it takes the whole line. */
const Name = styled.div`
  flex: 1 1 11rem;
  min-width: 0;
  overflow-wrap: anywhere;
`;

const Owner = styled.div`
  flex: none;
  margin-left: auto;
  min-width: 8rem;
`;
