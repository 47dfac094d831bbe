/*
 * Checks the limits on operations and on stored content, each test with an in-process server of
 * its own. Queries are refused by their shape or by the fields they resolve, and mutations by the
 * depth, length or markup of what they bring. The generated queries and texts are sized against
 * the numbers in `LIMITS`, so a change there may need other sizes here.
 */
import { expect, test } from 'vitest';
import { found } from '../guards';
import { inProcess } from '../inProcess';

/** A room's folders, the room of each, its folders and so on. */
const nested = (levels: number, fields = 'id') =>
  `${'{ folders { room '.repeat(levels)}{ ${fields} }${' } }'.repeat(levels)}`;

/**
 * Aliases make the same field count twenty times for each record.
 */
const details = Array.from({ length: 20 }, (_, index) => `a${index}: typeSpecificProps`).join(' ');

/** Each selects the next one twice. */
const doubling = Array.from(
  { length: 60 },
  (_, index) => `fragment F${index} on Post { id ...F${index + 1} ...F${index + 1} }`,
);

// The first two cases pass the shape rule and fail by their cost while they run. `nested(5)` below
// `getRoom` has 1 + 2 × 5 + 1 = 12 levels, within the limit of 14, but `nested(8)` has 18.
test.each([
  ['lists in lists', `{ getRoom(roomId: 1) ${nested(5)} }`, 'too much at once'],
  ['a JSON value many times', `{ getRoom(roomId: 1) ${nested(2, details)} }`, 'too much at once'],
  ['a deep selection', `{ getRoom(roomId: 1) ${nested(8)} }`, 'nested too deeply'],
  [
    'a deep selection in an event',
    `subscription { postPublished(appId: 1, postId: 1) { room ${nested(8)} } }`,
    'nested too deeply',
  ],
  [
    'many searches',
    `{ ${Array.from({ length: 50 }, (_, index) => `a${index}: getRooms { id }`).join(' ')} }`,
    'too many fields',
  ],
  ['a long selection', `{ getRooms { ${'id '.repeat(1000)} } }`, /tokens/],
])('an operation with %s is refused', async (_, query, message) => {
  const { request, store } = inProcess();
  const folder = found(
    store.folders.find(({ roomId }) => roomId === 1),
    'Folder',
  );
  // The copies stay in room 1, so each step from the room to its folders multiplies the records:
  // 21 folders over four steps are 21⁴ = 194,481, above the cost limit of 100,000.
  for (let count = 0; count < 20; count++) store.folders.add({ ...folder, id: undefined });
  await expect(request('jun', query)).rejects.toThrow(message);
});

test('the limit holds for each event, not for all of a subscription', async () => {
  const { subscribe, colleague } = inProcess();
  const ada = colleague('ada');
  const { id } = ada.publishPost({ room: 'Lakeside news', title: 'Tea' });
  const received = await subscribe(
    'jun',
    `subscription { postPublished(appId: 1, postId: ${id}) { room { members { id alias } } } }`,
  );
  // If all events drew on one budget, a late one would bring an error or a null room once it was
  // spent.
  for (let count = 0; count < 300; count++) ada.editPost(id, { title: `Tea ${count}` });
  await expect.poll(() => received.length).toBe(300);
  expect(received.at(-1)).toMatchObject({ postPublished: { room: {} } });
});

// Followed at every spread, 60 doublings would mean 2⁶⁰ visits, yet the text stays below 1000
// tokens.
test('fragments that select one another twice are read once', async () => {
  const { request } = inProcess();
  const fragments = [...doubling, `fragment F${doubling.length} on Post { id }`].join(' ');
  expect(await request('jun', `{ getPost(postId: 1) { ...F0 } } ${fragments}`)).toEqual({ id: 1 });
});

const brackets = (levels: number) => '['.repeat(levels) + ']'.repeat(levels);

// The first case sends the value as a variable, the second writes it into the query. Its 200
// levels take 400 tokens, so the depth check refuses it and not the token limit.
test.each([
  ['$content', brackets(20_000)],
  [brackets(200), 'null'],
])('a value that is nested too deeply is never stored', async (content, variable) => {
  const query = `mutation ($content: JSON) { createPostDraft(input: { folderId: 1, content: ${content} }) { id } }`;
  const sent = inProcess().request('ada', query, { content: JSON.parse(variable) });
  await expect(sent).rejects.toThrow('The value is nested too deeply');
});

// The first two bring 520,000 characters, the second in texts that would each pass alone. The
// title has 12,000 where a name may have 1000. The numbers contain no text at all, but take over
// 2,000,000 characters as JSON.
test.each([
  ['a text', { body: 'tea '.repeat(130_000) }],
  ['many texts', { form: Array(130).fill({ value: 'tea '.repeat(1000) }) }],
  ['a title', { title: 'tea '.repeat(3000) }],
  ['a list of numbers', { form: { priority: { value: Array(1_000_000).fill(1) } } }],
])('%s that nobody would write is refused, in the member’s language', async (_, content) => {
  const { request, store } = inProcess();
  const query =
    'mutation ($content: JSON) { createPostDraft(input: { folderId: 1, content: $content }) { id } }';
  await expect(request('ada', query, { content })).rejects.toThrow('This text is too long');
  for (const member of store.members.all()) member.language = 'de-DE';
  await expect(request('ada', query, { content })).rejects.toThrow('Dieser Text ist zu lang');
});

test('only administrators write pages with scripts, which others may copy', async () => {
  const { request, store } = inProcess();
  const write = (username: string, body: string) =>
    request(
      username,
      'mutation ($content: JSON) { createPrivatePostDraft(input: { content: $content }) { id } }',
      { content: { form: { text: { value: body } } } },
    );
  const page = '<htmlcode><script>tea()</script>';
  const refused = 'Only administrators may add pages';
  // Members name their files as they like.
  for (const file of store.attachments.all()) file.name = page;
  // The order matters: the same page is refused to a member until an administrator has written it.
  // Only that exact text is remembered, so one more script makes it a new page.
  await expect(write('jun', page)).rejects.toThrow(refused);
  await write('ada', page);
  await write('jun', page);
  await expect(write('jun', `${page}<script>while (true) {}</script>`)).rejects.toThrow(refused);
});
