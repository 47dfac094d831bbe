import { act } from '@testing-library/react';
import { renderHookAs } from 'app/testing/renderAs';
import { GET_GROUP_ROOMS } from 'app/vantor/gql/src/groups/query/getGroupRooms';
import { expect, test } from 'vitest';
import { useAddRoomsToGroup } from './useAddRoomsToGroup';
import { useRemoveRoomFromGroup } from './useRemoveRoomFromGroup';

test('an unlinked room leaves the cached lists of that group only', async () => {
  const { result, client, control } = await renderHookAs('ada', () => ({
    ...useAddRoomsToGroup({ groupId: 2 }),
    ...useRemoveRoomFromGroup(),
  }));
  const roomIds = async (groupId: number, searchValue: string) => {
    const variables = { input: { groupId, searchValue } };
    const { data } = await client.query({ query: GET_GROUP_ROOMS, variables });
    return data?.getGroupRooms.rooms.map(({ id }) => id);
  };
  const lists = () => Promise.all([roomIds(2, ''), roomIds(2, 'news'), roomIds(1, '')]);

  await act(() => result.current.addRoomsToGroup({ roomIds: [1, 2] }));
  expect(await lists()).toEqual([[1, 2], [1], [1]]);
  await act(() => result.current.removeRoomFromGroup({ roomId: 1, groupId: 2 }));
  expect(await lists()).toEqual([[2], [], [1]]);
  expect(control.calls('GetGroupRooms')).toHaveLength(3);
});
