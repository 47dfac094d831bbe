import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { RefreshableList } from 'app/_components/InfiniteScroll/RefreshableList';
import { Translate } from 'app/_translate';
import { StyledLabel } from 'app/_views/RoomViews/DashbboardPages/Pages/shared/Section';
import { SearchType } from 'app/types';
import { useGroupsByRoomId } from 'app/vantor/hooks/groups/query/useGroupsByRoomId';
import { useLiveGroups } from 'app/vantor/hooks/groups/useLiveGroups';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useState } from 'react';
import { AddGroup } from './AddGroup';
import { ListItem } from './ListItem';

/** Picks a room, and shows the groups linked to it. */
export function GroupsList() {
  const [room, setRoom] = useState<SearchEntity[]>([]);
  const roomId = Number(room[0]?.typeSpecificProps?.id ?? 0);
  return (
    <>
      <AsyncSearchAutoComplete
        padded
        type={SearchType.room}
        label={<Translate id="select_room_to_view_groups" />}
        value={room}
        onStateChange={setRoom}
      />
      {roomId > 0 && <LinkedGroups roomId={roomId} />}
    </>
  );
}

function LinkedGroups({ roomId }: { roomId: number }) {
  const pager = useGroupsByRoomId({ roomId });
  useLiveGroups({ ...pager, failureLabel: ':failed to subscribe' });
  return (
    <>
      <AddGroup roomId={roomId} />
      <RefreshableList
        heading={<StyledLabel label={<Translate id="groups" />} />}
        pager={pager}
        loadingId="loading_groups"
        loadingMoreId="loading_more_groups"
        emptyId="no_groups_found"
      >
        {(group) => <ListItem group={group} roomId={roomId} />}
      </RefreshableList>
    </>
  );
}
