import { SearchEntityType } from 'app/types';
import { GET_USER_LIST } from 'app/vantor/gql/src/users/query/getUserList';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { userListVariables } from 'app/vantor/hooks/user/query/useUserList';
import { useRemoveMemberFromRoom } from './useRemoveMemberFromRoom';
import { useRemoveRoomFromGroup } from './useRemoveRoomFromGroup';
import { useSetMemberAsRoomOwner } from './useSetMemberAsRoomOwner';

const isSameName = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/**
 * Undoes what `useAddRoomMembers` did for one entry, which may be a group or a typed address. With
 * `staysMember`, a person only ceases to be an owner. Resolves to false if nobody in the room can be told
 * to be meant.
 */
export function useTakeOutOfRoom({ roomId }: { roomId: number }) {
  const { removeMemberFromRoom } = useRemoveMemberFromRoom({ roomId });
  const { setMemberAsRoomOwner } = useSetMemberAsRoomOwner({ roomId });
  const { removeRoomFromGroup } = useRemoveRoomFromGroup();
  const fetchMembers = useFetchLatest(GET_USER_LIST);
  const { data: me } = useUser();

  const findTyped = async ({ label }: SearchEntity) => {
    const data = await fetchMembers(userListVariables(roomId, { searchValue: label }));
    const found = data?.getUserList.userList.filter(({ email, displayName }) =>
      [displayName, ...(email ?? '').split(',')].some((text) => isSameName(text, label)),
    );
    return found?.length === 1 ? found[0]?.id : undefined;
  };

  return async (entry: SearchEntity, { staysMember = false } = {}) => {
    if (entry.type === SearchEntityType.group) {
      await removeRoomFromGroup({ roomId, groupId: idOf(entry) });
      return true;
    }
    const userId = entry.type === SearchEntityType.user ? idOf(entry) : await findTyped(entry);
    if (!userId) return false;
    // Whoever creates a room owns it, also without being on the list.
    if (userId === me?.id) return true;
    if (staysMember) await setMemberAsRoomOwner({ userId, isAdmin: false });
    else await removeMemberFromRoom(userId);
    return true;
  };
}
