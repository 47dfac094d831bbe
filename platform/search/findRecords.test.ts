/*
 * Checks record search from end to end: each test calls `setUp`, adds posts to a private room,
 * sends GraphQL requests under a username and compares the rows that come back. Fixtures are
 * written straight to the store, while searches go through `request`, so parsing, scoring,
 * visibility and paging are exercised together. The tests also change store objects in place, such
 * as a form field's `security`, and rely on the next request seeing that change.
 */
import { expect, test } from 'vitest';
import { FORMS } from '../demo/forms';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { entriesOf } from '../store/inbox';
import { newPost, nextPublishedAs, type Post } from '../store/posts';
import { newRoom } from '../store/rooms';

const JUN = 4;
const SEARCH = `query Q($input: SearchResultsInput) {
  getSearchResults(input: $input) { results cursor { page lastId hasMore } }
}`;

interface Row {
  id: number;
  name?: string;
  displayName?: string;
  content?: { title: string };
}

function setUp() {
  const platform = inProcess();
  const { store, request } = platform;
  // Jun is the room's one listed member, so marisol can serve as an outsider in the tests below.
  const room = store.rooms.add(
    newRoom({ name: 'Zebra den', isPrivate: true, memberIds: new Set([JUN]) }),
  );
  // Plain values become form entries, so `{ seats: 8 }` is stored as `{ seats: { name: 'seats',
  // value: 8 } }`. `more` is spread last and so overrides any default, such as the status or the
  // room.
  const add = (title: string, values: object = {}, more: Partial<Post> = {}) =>
    store.posts.add(
      newPost({
        ...{ title, roomId: room.id, formId: FORMS.tasting, authorId: 1, status: 'published' },
        publishedAs: nextPublishedAs(store),
        form: Object.fromEntries(
          Object.entries(values).map(([name, value]) => [name, { name, value }]),
        ),
        ...more,
      }),
    );
  // `results` is a JSON string inside the response, so it needs a parse of its own. The cursor's
  // fields end up beside `rows`.
  const page = async (username: string, searchValue: string, cursor?: object) => {
    const response = await request(username, SEARCH, { input: { searchValue, cursor } });
    return { ...response.cursor, rows: JSON.parse(response.results) as Row[] };
  };
  // Posts carry their title in `content`, rooms have a `name` and members a `displayName`, so one
  // list can show the order of all three kinds.
  const titles = async (searchValue: string, username = 'jun') =>
    (await page(username, searchValue)).rows.map(
      (row: Row) => row.content?.title ?? row.name ?? row.displayName,
    );
  return { ...platform, room, add, page, titles };
}

test('applies every kind of term', async () => {
  const { store, room, add, titles } = setUp();
  const noon = new Date(2024, 2, 5, 12).getTime() / 1000;
  // This instant is 23:00 on 4 March in UTC, yet the `day` term below must find it under 5 March.
  const noonInAuckland = Date.parse('2024-03-05T12:00+13:00') / 1000;
  const image = found(
    store.attachments.find(({ type }) => type.startsWith('image/')),
    'Image',
  );
  // This post has a value for each term in the last group of cases. Its text puts an entity, a tag
  // inside a word and an accent in the way of the search for "R&D CAFE".
  add(
    'Zebra',
    {
      ...{
        text: '<p>R&amp;D caf<b>é</b></p>',
        day: noonInAuckland,
        level: 'R&D staff',
        teas: '101,102',
      },
      ...{ blind: true, hosts: 'users-7', venue: 'Old mill', seats: 8, snack: 'Fruit' },
    },
    { tags: ['stripes', 'Old mill'], createdTimestamp: noon, attachmentIds: [image.id] },
  );
  // Only the text mentions a zebra here, which gives the lowest score, and 20 seats put the post
  // outside the ranges that fit the first one.
  add('B', { text: '<p>A zebra with stripes</p>', seats: 20 }, { authorId: JUN });
  const fair = {
    allDayChecked: true,
    start_datetime: Date.parse('2024-03-05T00:00+13:00') / 1000,
    creator_timezone: 'Pacific/Auckland',
  };
  add('Fair', { event_datetime: fair }, { formId: FORMS.event });
  add('Old', {}, { archived: true });
  // Jun wrote this draft and still must not find it, because only published posts are searched.
  add('Zebra draft', {}, { status: 'draft', authorId: JUN });
  add('Zebra gone', {}, { deleted: true });

  // Form and room together keep posts from elsewhere out of the expected lists.
  const inRoom = `form_id_i=${FORMS.tasting}&adv_loops=${room.id}&`;
  // By relevance, "zebra" gives the room 4 + 1 = 5, the post titled Zebra 4 and B 1. By date,
  // posts come newest first and the room last. "#old" finds nothing because the tag is "#old mill"
  // as a whole, and "100%" is an invalid escape that is searched for literally.
  const cases: [string, string[]][] = [
    ['q=zebra&adv_sort_relevance=1&', ['Zebra den', 'Zebra', 'B']],
    ['q=zebra&', ['B', 'Zebra', 'Zebra den']],
    ['q=R%26D+CAFE&', ['Zebra']],
    ['q=#stripes&', ['Zebra']],
    ['q=#old mill zebra #stripes&', ['Zebra']],
    ['q=#old&', []],
    [`form_id_i=${FORMS.profile}&q=@jun&`, [found(store.members.get(JUN), 'Jun').displayName]],
    [`${inRoom}adv_include_archived=true`, ['Old', 'B', 'Zebra']],
    [`${inRoom}adv_members=${JUN}&txt_adv_members=Jun`, ['B']],
    [`${inRoom}adv_start=2024-03-06`, ['B']],
    [`${inRoom}adv_has_video=1`, []],
    [`${inRoom}seats=[9 TO *]`, ['B']],
    [`${inRoom}q=100%`, []],
    [`form_id_i=${FORMS.event}&event_datetime=[2024-03-05 TO 2024-03-05]`, ['Fair']],
    ...[
      'adv_start=2024-03-05&adv_end=2024-03-05',
      'adv_has_image=1',
      'day=[2024-03-05 TO 2024-03-05]',
      'seats=[1 TO 8]',
      'level=R&D staff&seats=[8 TO 8]',
      'teas=102 || 110',
      'blind=true',
      'hosts=3 || 7',
      'venue=mill',
      'snack=Bread||Fruit',
    ].map((term): [string, string[]] => [inRoom + term, ['Zebra']]),
  ];
  // The search string doubles as the assertion message, so a failure names its case.
  for (const [search, expected] of cases) expect(await titles(search), search).toEqual(expected);
});

test('private rooms, private posts and hidden fields are not found by outsiders', async () => {
  const { store, add, titles, request } = setUp();
  add('Zebra', { venue: 'Quagga' });
  // Without a room, this post is open to Jun through `recipientIds`.
  add('Zebra note', {}, { roomId: null, recipientIds: [JUN] });
  const venue = store.forms.get(FORMS.tasting)?.fields.find(({ name }) => name === 'venue');
  found(venue, 'Field').security = 'owners_only';
  const keyword = `{ getKeywordSearchResults(input: { keyword: "zebra" }) { results { __typename } } }`;

  // The three are both posts and the room itself.
  expect((await request('jun', keyword)).results).toHaveLength(3);
  expect((await request('marisol', keyword)).results).toEqual([]);
  expect(await titles('q=zebra', 'marisol')).toEqual([]);
  for (const search of ['q=quagga', `form_id_i=${FORMS.tasting}&venue=quagga`]) {
    // Jun may read the post but not its venue, so neither the keyword nor the field filter may
    // give the value away. Ada finds it both ways.
    expect([await titles(search), await titles(search, 'ada')]).toEqual([[], ['Zebra']]);
  }
});

test('a filter on a hidden profile field finds nobody, rather than everybody', async () => {
  const { store, titles } = setUp();
  const fields = store.forms.get(FORMS.profile)?.fields;
  const field = found(
    fields?.find(({ searchType }) => searchType === 'string'),
    'Field',
  );
  const { name } = field;
  found(store.members.get(JUN), 'Jun').customFormFields[name] = { name, value: 'Quagga' };
  const search = `form_id_i=${FORMS.profile}&${name}=quagga`;
  // Finding one member first proves that the filter works, so the empty list below can only come
  // from the changed `security`.
  expect(await titles(search, 'marisol')).toHaveLength(1);
  field.security = 'owners_only';
  expect(await titles(search, 'marisol')).toEqual([]);
});

test('pages without gaps or repeats', async () => {
  const { room, add, page } = setUp();
  // Rows come newest first, hence the reversal. The 25 posts must fill more than one page and fit
  // in two.
  const ids = Array.from({ length: 25 }, () => add('Zebra').id).reverse();
  const first = await page('jun', `adv_loops=${room.id}`);
  const second = await page('jun', `adv_loops=${room.id}`, { page: first.page });
  expect([...first.rows, ...second.rows].map(({ id }) => id)).toEqual(ids);
  expect([first.hasMore, second.hasMore]).toEqual([true, false]);
});

test('a saved search notifies its owner of matching posts until they unsubscribe', async () => {
  const { store, request, colleague } = setUp();
  const input = '{ searchValue: "q=okapi&adv_members=1", name: "Okapis" }';
  const publish = (title: string) =>
    colleague('ada').publishPost({ room: 'Ideas', title, text: '<p>Seen.</p>' });
  const notified = () => entriesOf(store, JUN).filter(({ kind }) => kind === 'subscribed_search');

  // Reading a saved search already creates its record, so subscribing with the same string must
  // return the same id.
  const { id } = await request('jun', `{ getSavedSearch(input: ${input}) { id } }`);
  const subscribe = `mutation { subscribeToSearch(input: ${input}) { id typeSpecificProps } }`;
  const saved = await request('jun', subscribe);
  expect(saved.id).toBe(id);
  expect(JSON.parse(saved.typeSpecificProps)).toMatchObject({
    keyword: 'okapi',
    Members: store.members.get(1)?.displayName,
  });
  publish('A giraffe');
  publish('An okapi');
  expect(notified()).toHaveLength(1);

  const unsubscribe = `mutation { unsubscribeFromSearch(input: { id: ${id} }) { id } }`;
  // Another member can neither read nor end Jun's search, even with its id.
  expect(await request('ada', `{ getSavedSearch(input: { id: ${id} }) { id } }`)).toBeNull();
  await expect(request('ada', unsubscribe)).rejects.toThrow('not found');
  await request('jun', unsubscribe);
  publish('Another okapi');
  expect(notified()).toHaveLength(1);
});
