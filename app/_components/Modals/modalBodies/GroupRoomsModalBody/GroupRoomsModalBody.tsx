import { usePickedLinks } from 'app/_components/Group/usePickedLinks';
import { RefreshableList } from 'app/_components/InfiniteScroll/RefreshableList';
import { Translate } from 'app/_translate';
import { useGroup } from 'app/vantor/hooks/groups/query/useGroup';
import { useGroupRooms } from 'app/vantor/hooks/groups/query/useGroupRooms';
import { useLiveGroups } from 'app/vantor/hooks/groups/useLiveGroups';
import { T6 } from 'lib/styling';
import { useState } from 'react';
import { GroupListFilter, ListBox } from '../GroupDialog/dialogParts';
import { AddRoom } from './AddRoom';
import { RoomItem } from './RoomItem';

interface GroupRoomsProps {
  groupId: number;
  closeModal: () => void;
}

/** The rooms that a group is linked to, as a member or as an owner. */
export default function GroupRoomsModalBody({ groupId, closeModal }: GroupRoomsProps) {
  const [searchValue, setSearchValue] = useState('');
  const links = usePickedLinks(`new rooms of group ${groupId}`);
  const [isAdding, setIsAdding] = useState(links.picked.length > 0);
  const pager = useGroupRooms({ groupId, searchValue });
  const group = useGroup({ id: groupId });
  const count = pager.data?.length;
  const refetch = () => Promise.all([pager.refetch(), group.refetch()]);
  useLiveGroups({ refetch, loading: pager.loading });
  return (
    <>
      <GroupListFilter value={searchValue} onChange={setSearchValue} />
      <RefreshableList
        heading={
          <T6>
            <Translate id="smart_count_rooms" extraProps={{ smart_count: count ?? 0 }} />
          </T6>
        }
        pager={{ ...pager, refetch }}
        loadingId="loading_rooms"
        loadingMoreId="loading_more_rooms"
        emptyId="no_rooms_found"
        renderRows={(rows) => (
          <ListBox labelId="rooms" reservedHeight={isAdding ? 34 : 28}>
            {rows}
          </ListBox>
        )}
      >
        {(room) => <RoomItem room={room} groupId={groupId} ownerRooms={group.data?.ownerRooms} />}
      </RefreshableList>
      <AddRoom
        groupId={groupId}
        links={links}
        onLinked={refetch}
        isOpen={isAdding}
        onOpen={() => setIsAdding(true)}
        closeModal={closeModal}
      />
    </>
  );
}
