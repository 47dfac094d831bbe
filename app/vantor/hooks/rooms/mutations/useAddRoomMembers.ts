import type { ApolloCache } from '@apollo/client';
import type { AddRoomMembersMutation } from 'app/vantor/gql/generated/operations';
import { ADD_ROOM_MEMBERS } from 'app/vantor/gql/src/rooms/mutation/addRoomMembers';
import { USER_GROUPS_FIELDS } from 'app/vantor/gql/src/users/fragments/userGroupsFields';
import { GET_USER_LIST } from 'app/vantor/gql/src/users/query/getUserList';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { userListVariables } from 'app/vantor/hooks/user/query/useUserList';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { roomQueue } from './roomQueue';

export interface Invitees {
  owners: readonly SearchEntity[];
  members: readonly SearchEntity[];
}

/** The response has no `groups`, and the list would be a cache miss without them. */
function writeFirstPage(
  cache: ApolloCache,
  roomId: number,
  page: AddRoomMembersMutation['addRoomMembers'],
) {
  const userList = page.userList.map((user) => {
    const cached = cache.readFragment({ id: cache.identify(user), fragment: USER_GROUPS_FIELDS });
    return { ...user, groups: cached?.groups ?? [] };
  });
  cache.writeQuery({
    query: GET_USER_LIST,
    variables: userListVariables(roomId),
    data: { getUserList: { ...page, userList } },
  });
}

/** Adds picked members, groups and typed addresses to a room, as owners or as members. */
export function useAddRoomMembers({ roomId }: { roomId: string | number }) {
  const id = parseId(roomId);
  const { stringifyJSON } = useStringifyJSON({ whole: true });
  const [addRoomMembers, state] = useAction(ADD_ROOM_MEMBERS, ({ owners, members }: Invitees) => ({
    variables: {
      input: { roomId: id, owners: stringifyJSON(owners), members: stringifyJSON(members) },
    },
    context: roomQueue(id),
    update: (cache, { data }) => {
      if (!data) return;
      writeFirstPage(cache, id, data.addRoomMembers);
      // Invited groups are now linked to the room.
      cache.evict({ fieldName: 'getGroupsByRoomId' });
    },
  }));
  return { addRoomMembers, ...state };
}
