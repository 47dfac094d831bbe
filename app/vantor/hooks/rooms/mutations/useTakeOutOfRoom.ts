import { SearchEntityType } from 'app/types';
import { SEARCH_FOR_MEMBER_BY_EMAIL } from 'app/vantor/gql/src/search/query/searchForMemberByEmail';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { useRemoveMemberFromRoom } from './useRemoveMemberFromRoom';
import { useRemoveRoomFromGroup } from './useRemoveRoomFromGroup';
import { useSetMemberAsRoomOwner } from './useSetMemberAsRoomOwner';

/**
 * Undoes what `useAddRoomMembers` did for one entry, which may be a group or a typed address. With
 * `staysMember`, a person only ceases to be an owner. Resolves to false if the server doesn't say whose
 * address it is.
 */
export function useTakeOutOfRoom({ roomId }: { roomId: number }) {
  const { removeMemberFromRoom } = useRemoveMemberFromRoom({ roomId });
  const { setMemberAsRoomOwner } = useSetMemberAsRoomOwner({ roomId });
  const { removeRoomFromGroup } = useRemoveRoomFromGroup();
  const fetchOwner = useFetchLatest(SEARCH_FOR_MEMBER_BY_EMAIL);
  const { data: me } = useUser();

  const ownerOf = async (email: string) =>
    (await fetchOwner({ email: email.trim() }))?.searchForMemberByEmail?.id;

  return async (entry: SearchEntity, { staysMember = false } = {}) => {
    if (entry.type === SearchEntityType.group) {
      await removeRoomFromGroup({ roomId, groupId: idOf(entry) });
      return true;
    }
    const userId = entry.type === SearchEntityType.user ? idOf(entry) : await ownerOf(entry.label);
    if (!userId) return false;
    // Whoever creates a room owns it, also without being on the list.
    if (userId === me?.id) return true;
    if (staysMember) await setMemberAsRoomOwner({ userId, isAdmin: false });
    else await removeMemberFromRoom(userId);
    return true;
  };
}
