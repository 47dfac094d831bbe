import { useFragment } from '@apollo/client/react';
import { ROOM_DETAILS_FIELDS } from 'app/vantor/gql/src/rooms/fragments/roomDetailsFields';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { roomListKeys } from 'app/vantor/hooks/posts/query/postListRequest';
import { useEffect, useRef } from 'react';
import type { Room } from './Room';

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
  const last = useRef({ id, isMember });
  useEffect(() => {
    if (isMember === undefined) return;
    const { id: lastId, isMember: wasMember = isMember } = last.current;
    last.current = { id, isMember };
    if (lastId !== id || wasMember === isMember) return;
    setStatus?.(roomListKeys(id).map((key) => ({ key, shouldRefetch: true })));
  }, [id, isMember, setStatus]);
  return isMember;
}
