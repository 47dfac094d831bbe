import { useFragment } from '@apollo/client/react';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { ROOM_DETAILS_FIELDS } from 'app/vantor/gql/src/rooms/fragments/roomDetailsFields';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { roomListKeys } from 'app/vantor/hooks/posts/query/postListRequest';
import { useEffect } from 'react';
import type { Room } from './Room';

/** By room, whether its posts were last shown to a member. The room may change while it is closed. */
const shownToMember = new Map<number, boolean>();
onSessionChange(() => shownToMember.clear());

/**
 * Reloads a room's posts once the member has joined or left it, whoever did that: they may be for
 * members only. Returns whether the server says that they are a member; until it has confirmed their
 * joining, it would give them the old list.
 */
export function useMembershipSync({ id = 0 }: Partial<Room>) {
  const setStatus = usePostListRefetchContext()?.setShouldRefetchPostList;
  const { isMember } = useFragment({
    fragment: ROOM_DETAILS_FIELDS,
    fragmentName: 'roomDetailsFields',
    from: { __typename: 'Room', id },
    optimistic: false,
  }).data;
  useEffect(() => {
    if (isMember === undefined) return;
    const wasMember = shownToMember.get(id) ?? isMember;
    shownToMember.set(id, isMember);
    if (wasMember === isMember) return;
    setStatus?.(roomListKeys(id).map((key) => ({ key, shouldRefetch: true })));
  }, [id, isMember, setStatus]);
  return isMember;
}
