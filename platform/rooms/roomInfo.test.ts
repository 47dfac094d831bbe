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

test('neither the member list nor the history of a newsletter reveals a hidden address', async () => {
  const { request, store, actor } = inProcess();
  const address = 'greta@tarn-thistle.example';
  store.rooms.get(NEWS)?.ownerIds.add(actor('jun').member.id);
  const history = async (username: string) => {
    const jobs = await request(username, '{ getNewsletterJobs(newsletterId: 1) { emails } }');
    return JSON.stringify(jobs);
  };
  const memberList = async (username: string) => {
    await request(username, `{ getMySettings { id } getRoomUsersCSV(roomId: ${NEWS}) }`);
    return String([...store.files.values()].at(-1)?.read());
  };
  const revealed = async () => {
    const texts: string[] = [];
    for (const username of ['ada', 'jun']) {
      texts.push(await history(username), await memberList(username));
    }
    return texts.map((text) => text.includes(address));
  };
  expect(await revealed()).toEqual([true, true, true, true]);
  for (const { emails } of store.members.all()) {
    for (const email of emails) email.showInProfile = false;
  }
  expect(await revealed()).toEqual([true, true, false, false]);
});
