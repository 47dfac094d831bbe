// @vitest-environment node
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

test('members can join public rooms, but private ones need an invitation', async () => {
  const { request, store, publishedOn } = inProcess();
  const join = (name: string) =>
    request('tomasz', 'mutation ($id: Int!) { joinRoom(roomId: $id) { isMember totalMembers } }', {
      id: store.rooms.find((room) => room.name === name)?.id,
    });
  const before = store.rooms.find(({ name }) => name === 'Dispatch')?.memberIds.size ?? 0;
  expect(await join('Dispatch')).toEqual({ isMember: true, totalMembers: before + 1 });
  expect(publishedOn('menuUpdates')).toHaveLength(1);

  const secret = store.rooms.find(({ isPrivate, type }) => isPrivate && type === 'room');
  await expect(join(secret?.name ?? '')).rejects.toThrow('invitation');
});
