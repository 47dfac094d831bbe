// @vitest-environment node
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';

const QUERY = `query Q($input: SearchByTypeInput!, $cursor: SearchCursorInput) {
  searchWithPagination(input: $input, cursor: $cursor) { results { id } cursor { page hasMore } }
}`;

test('finds visible entities by name, handle and email, best match first', async () => {
  const { request, store } = inProcess();
  const search = async (username: string, input: object, cursor?: object) =>
    request(username, QUERY, { input, cursor });
  const ids = async (username: string, type: string, searchText: string, more = {}) => {
    const { results } = await search(username, { type, searchText, ...more });
    return results.map(({ id }: { id: string }) => id);
  };
  const secret = store.rooms.find(({ isPrivate, memberIds }) => isPrivate && !memberIds.has(4));
  if (!secret) throw new Error('The demo has no private room without jun');

  expect((await ids('ada', 'user', '\n\t@jun\n\t\u00a0'))[0]).toBe('user-4');
  expect(await ids('ada', 'userAndGroup', 'upper gard')).toEqual(['group-3']);
  expect(await ids('ada', 'room', secret.name)).toContain(`room-${secret.id}`);
  expect(await ids('jun', 'room', secret.name)).not.toContain(`room-${secret.id}`);
  expect(await ids('jun', 'altPostId', 'tea')).toEqual(['altpostid-tea-one', 'altpostid-tea-two']);

  const everybody = { type: 'user', searchText: '' };
  const first = await search('jun', everybody);
  const next = await search('jun', everybody, { page: first.cursor.page });
  expect(first.cursor.hasMore).toBe(true);
  expect(next.results).not.toContainEqual(first.results[0]);
});
