import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { newPlugin } from '../store/plugins';

const NEWS = 1;

test("a room's newsletters are for those who administer it", async () => {
  const { request } = inProcess();
  const query = `{ getRoomNewsletters(roomId: ${NEWS}) { roomAssociated { id } } }`;
  expect(await request('thandi', query)).toEqual([{ roomAssociated: [{ id: NEWS }] }]);
  await expect(request('jun', query)).rejects.toThrow('Owners only');
});

test('a member list is for owners, and even the export plugin keeps a private room closed', async () => {
  const { request, store } = inProcess();
  const exportOf = (roomId?: number) => request('jun', `{ getRoomUsersCSV(roomId: ${roomId}) }`);
  await expect(exportOf(NEWS)).rejects.toThrow('Owners only');

  store.plugins.add(newPlugin({ type: 'RouteLinkRoomMemberExport', label: 'Export' }));
  const jun = store.members.find(({ username }) => username === 'jun')?.id ?? 0;
  const closed = store.rooms.find(({ isPrivate, memberIds }) => isPrivate && !memberIds.has(jun));
  await expect(exportOf(closed?.id)).rejects.toThrow(/not found/i);
});
