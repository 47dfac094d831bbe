/*
 * Tests the typed entity search, which looks up members, groups, rooms, post ids and data set rows
 * through `searchWithPagination`. Requests run in process under different usernames, and the
 * results are compared by their prefixed ids, such as "user-4". Expectations come in pairs where
 * possible: what one reader finds, another must not.
 */
import { expect, test } from 'vitest';
import { FORMS } from '../demo/forms';
import { foundMember } from '../guards';
import { inProcess } from '../inProcess';
import { DEFAULT_OPTIONS, newRoom, type Room } from '../store/rooms';

const QUERY = `query Q($input: SearchByTypeInput!, $cursor: SearchCursorInput) {
  searchWithPagination(input: $input, cursor: $cursor) { results { id typeSpecificProps } cursor { page hasMore } }
}`;

test('finds visible entities by name, handle and email, best match first', async () => {
  const { request, store } = inProcess();
  const search = async (username: string, input: object, cursor?: object) =>
    request(username, QUERY, { input, cursor });
  const ids = async (username: string, type: string, searchText: string, more = {}) => {
    const { results } = await search(username, { type, searchText, ...more });
    return results.map(({ id }: { id: string }) => id);
  };
  // Member 4 is jun, so this is a room that jun must not find and that ada, below, must.
  const secret = store.rooms.find(({ isPrivate, memberIds }) => isPrivate && !memberIds.has(4));
  if (!secret) throw new Error('The demo has no private room without jun');

  // Pasted handles can bring tabs, line breaks and non-breaking spaces, none of which may spoil
  // the match. Only the first result is checked, as that is where the best match belongs.
  expect((await ids('ada', 'user', '\n\t@jun\n\t\u00a0'))[0]).toBe('user-4');
  expect(await ids('ada', 'userAndGroup', 'upper gard')).toEqual(['group-3']);
  expect(await ids('ada', 'room', secret.name)).toContain(`room-${secret.id}`);
  expect(await ids('jun', 'room', secret.name)).not.toContain(`room-${secret.id}`);
  expect(await ids('jun', 'altPostId', 'tea')).toEqual(['altpostid-tea-one', 'altpostid-tea-two']);

  // An empty text matches everybody, which gives enough results for a second page.
  const everybody = { type: 'user', searchText: '' };
  const first = await search('jun', everybody);
  const next = await search('jun', everybody, { page: first.cursor.page });
  expect(first.cursor.hasMore).toBe(true);
  expect(next.results).not.toContainEqual(first.results[0]);
});

test('a hidden email address is neither returned nor matched, except for administrators', async () => {
  const { request, store } = inProcess();
  const address = 'private@home.example';
  const jun = foundMember(store, 4);
  // `showInProfile: false` is what hides the address. Being valid and primary must not make up for
  // that.
  jun.emails = [{ id: 1, address, valid: true, primary: true, showInProfile: false }];
  const reveals = async (username: string) => {
    const responses = [
      await request(username, QUERY, { input: { type: 'user', searchText: 'jun' } }),
      await request(username, '{ getUsersInfoByIds(userIds: "4") { typeSpecificProps } }'),
    ];
    const matches = await request(username, QUERY, {
      input: { type: 'user', searchText: address },
    });
    // The four answers tell whether the address shows up in a search result or in the member's
    // details, whether searching for it finds anyone, and whether the lookup by email does. The
    // last two matter because a match alone would confirm whose address it is.
    return [
      ...responses.map((response) => JSON.stringify(response).includes(address)),
      matches.results.length > 0,
      Boolean(await request(username, `{ searchForMemberByEmail(email: "${address}") { id } }`)),
    ];
  };
  expect(await reveals('marisol')).toEqual([false, false, false, false]);
  expect(await reveals('ada')).toEqual([true, true, true, true]);
});

test('filters rooms by the right to post, by events and by lessons, and rows by data set', async () => {
  const { request, store } = inProcess();
  const ids = async (type: string, searchText: string, typeSpecificFilters: object) => {
    const input = { type, searchText, typeSpecificFilters };
    return (await request('jun', QUERY, { input })).results.map(({ id }: { id: string }) => id);
  };
  // The form of a room's folder decides what may be posted there, so each room gets one folder.
  // Jun is a member unless `more` says otherwise.
  const room = (formId: number, more: Partial<Room> = {}) => {
    const { id } = store.rooms.add(newRoom({ name: 'Zzz', memberIds: new Set([4]), ...more }));
    store.folders.add({ roomId: id, name: 'Folder', formId, subscriberIds: new Set() });
    return `room-${id}`;
  };
  // The defaults are copied, since changing the shared object would affect other rooms.
  const options = { ...DEFAULT_OPTIONS, onlyOwnersPost: true };
  const events = room(FORMS.event);
  const owned = room(FORMS.discussion, { options, ownerIds: new Set([4]) });
  // These two must be missing from the results: in the first only owners may post and jun isn't
  // one, and the second doesn't have jun as a member.
  room(FORMS.event, { options });
  room(FORMS.event, { memberIds: new Set() });
  const course = room(FORMS.training);

  expect(await ids('room', 'zzz', { roomsICanPostIn: 1 })).toEqual([events, owned, course]);
  // The filters add up: `owned` allows jun to post but has a discussion folder, so only the event
  // room is left.
  expect(await ids('room', 'zzz', { roomsICanPostIn: 1, eventRooms: 1 })).toEqual([events]);
  expect(await ids('room', 'zzz', { roomType: 'Training' })).toEqual([course]);
  expect(await ids('dataSet', 'assam', { data_set_id_i: 1 })).toEqual(['data-101-Assam']);
  expect(await ids('dataSet', 'assam', { data_set_id_i: 2 })).toEqual([]);
});
