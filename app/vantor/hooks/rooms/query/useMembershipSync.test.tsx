import { waitFor } from '@testing-library/react';
import { signInAs } from 'app/testing/renderAs';
import { GET_ROOM } from 'app/vantor/gql/src/rooms/query/getRoom';
import { PostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { idOf } from 'platform/demo/rooms';
import type { ReactNode } from 'react';
import { expect, test, vi } from 'vitest';
import { useMembershipSync } from './useMembershipSync';

test('the posts of a room load again if its membership has changed while it was closed', async () => {
  const { client, control, renderHook } = await signInAs('jun');
  const room = control.room('Harbour shop');
  const load = () =>
    client.query({
      query: GET_ROOM,
      variables: { roomId: room.id },
      fetchPolicy: 'network-only',
    });
  const setShouldRefetchPostList = vi.fn();
  const register = {
    setShouldRefetchPostList,
    getPostListRefetchStatus: () => undefined,
    getPostListKey: () => undefined,
  };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <PostListRefetchContext value={register}>{children}</PostListRefetchContext>
  );
  const open = () => renderHook(() => useMembershipSync({ id: room.id }), { wrapper });

  await load();
  const screen = open();
  await waitFor(() => expect(screen.result.current).toBe(false));
  screen.unmount();
  room.memberIds.add(idOf('jun'));
  await load();
  expect(setShouldRefetchPostList).not.toHaveBeenCalled();
  open();
  await waitFor(() => expect(setShouldRefetchPostList).toHaveBeenCalledTimes(1));
});
