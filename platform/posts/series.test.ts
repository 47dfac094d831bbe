import { beforeEach, expect, test, vi } from 'vitest';
import { secondsNow } from '../clock';
import { FORMS } from '../demo/forms';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { entriesOf } from '../store/inbox';
import { type Post, unreadCounts } from '../store/posts';
import { newRoom } from '../store/rooms';
import { answerPost } from './answerPost';
import { dayOf } from './occurrences';
import { createDraft, deletePost } from './publishPost';
import { seriesOf } from './series';
import { ATTENDING, attendeesOf, timesOf } from './status';

let platform: ReturnType<typeof inProcess>;
let first: Post;

const event = (day: number, count: number, repeat = 'daily', rule = {}) => ({
  event_datetime: {
    value: {
      start_datetime: Date.UTC(2099, 0, day, 10) / 1000,
      recurring: { repeat, interval: 1, count, ...rule },
    },
  },
});
const publish = (
  { id: postId }: Post,
  content: object,
  isRecurringTemplateSaveType: boolean,
  more = {},
) =>
  platform.request(
    'ada',
    'mutation M($input: UpdatePostInput!) { publishPost(input: $input) { id } }',
    {
      input: {
        ...{ postId, content, isRecurringTemplateSaveType },
        ...{ notifyPolicy: 'allMembers', ...more },
      },
    },
  );
const current = () => seriesOf(platform.store, first).filter(({ deleted }) => !deleted);
const nth = (index: number) => found(current()[index], 'Occurrence');
const days = () =>
  current().map((post) => new Date((timesOf(post)?.start_datetime ?? 0) * 1000).getUTCDate());
const draft = () => {
  const folder = platform.store.folders.find(({ formId }) => formId === FORMS.event);
  return createDraft(platform.actor('ada'), { folderId: folder?.id, title: 'Row' });
};

beforeEach(async () => {
  platform = inProcess();
  first = draft();
  await publish(first, { form: event(1, 4) }, true);
});

test('a series is announced once, and counts as one unread post', async () => {
  const { store, member } = platform.actor('jun');
  const counts = () => [
    entriesOf(store, member.id).length,
    unreadCounts(store, member).rooms.get(first.roomId ?? 0) ?? 0,
  ];
  const before = counts();
  await publish(draft(), { form: event(1, 4) }, true);
  expect(counts()).toEqual(before.map((count) => count + 1));
});

test('an edit applies to one occurrence, or to it and the later ones', async () => {
  await publish(nth(3), { form: { place: { value: 'Pier' } } }, false);
  await publish(nth(2), { title: 'Sail' }, true);
  expect(
    current().map(({ title, form, series }) => [title, form.place?.value, series?.isSplit]),
  ).toEqual([
    ['Row', undefined, false],
    ['Row', undefined, false],
    ['Sail', undefined, false],
    ['Sail', 'Pier', true],
  ]);
});

const attend = (post: Post, isForAll = false) => {
  const { fields } = found(platform.store.forms.get(FORMS.event), 'Form');
  const question = fields.find(({ name }) => name === 'viewer_input');
  answerPost(platform.actor('jun'), post.id, question?.id ?? 0, ATTENDING, isForAll);
};
const attended = () =>
  current()
    .filter((post) => attendeesOf(platform.store, post))
    .map((post) =>
      new Date((timesOf(post)?.start_datetime ?? 0) * 1000).toISOString().slice(5, 10),
    );

test.each([
  ['all dates once', true, 'standard', 1],
  ['all dates never if it is silent', true, 'silent', 0],
  ['another date never', false, 'standard', 0],
])(
  'whoever attends two dates of a series is told of an edit of %s',
  async (_, isForAll, notifyPolicy, notices) => {
    attend(nth(1));
    attend(nth(2));
    const { member } = platform.actor('jun');
    const received = () =>
      platform.publishedOn('notifyUser').filter(({ userId }) => userId === member.id).length;
    const before = received();
    await publish(first, { form: event(1, 4) }, isForAll, { notifyPolicy });
    expect(received() - before).toBe(notices);
  },
);

// The first of January is a Thursday.
test.each<[change: string, next: ReturnType<typeof event>, days: number[], attended: string[]]>([
  ['moves with its weekday', event(2, 5, 'weekly', { weekDays: 'FR' }), [2, 16, 23, 30], ['01-16']],
  ['starts on another day', event(2, 5, 'weekly', { weekDays: 'TH' }), [2, 15, 22, 29], ['01-15']],
  ['skips weeks', event(1, 3, 'weekly', { interval: 2, weekDays: 'TH' }), [1, 15, 29], ['01-15']],
  ['becomes monthly', event(1, 3, 'monthly', { day: '1' }), [1, 1, 1], []],
])('answers and gaps of a weekly series that %s', async (_, next, expected, answered) => {
  await publish(first, { form: event(1, 5, 'weekly', { weekDays: 'TH' }) }, true);
  deletePost(platform.actor('ada'), nth(1).id);
  attend(nth(1));
  await publish(first, { form: next }, true);
  expect([days(), attended()]).toEqual([expected, answered]);
});

const at = (day: number, hour: number) => Date.UTC(2099, 0, day, hour) / 1000;
const daily = (end: object) => ({
  recurring: { repeat: 'daily', interval: 1, count: null, until: null, ...end },
});
/** Sends the whole value, as clients do. */
const change = (index: number, isForAll: boolean, changes: object) => {
  const value = { ...timesOf(nth(index)), ...changes };
  return publish(nth(index), { form: { event_datetime: { value } } }, isForAll);
};
const values = (key: string) =>
  current().map((post) => Reflect.get(found(timesOf(post), 'Event'), key));
const hours = (key: string) => values(key).map((time) => new Date(time * 1000).getUTCHours());

// From the third of four dates on it is 12:00, not 10:00, with another reminder and cut-off.
test.each<[what: string, changes: object, expected: Record<string, number[]>]>([
  [
    // Clients also send what they store in another form.
    'a reminder',
    { reminders: 5, lockout_datetime: 3600, ...daily({ count: 4 }) },
    { starts: [10, 10, 12, 12], cutOffs: [1, 9, 10, 10], reminders: [5, 5, 5, 5] },
  ],
  [
    'a cut-off',
    { lockout_datetime: at(1, 7) },
    { starts: [10, 10, 12, 12], cutOffs: [7, 7, 9, 9], reminders: [1, 1, 60, 60] },
  ],
  [
    'a later end',
    daily({ count: '5' }),
    { starts: [10, 10, 12, 12, 12], cutOffs: [9, 9, 10, 10, 10], reminders: [1, 1, 60, 60, 60] },
  ],
  [
    'an earlier end',
    daily({ until: '2099-01-03' }),
    { starts: [10, 10, 12], cutOffs: [9, 9, 10], reminders: [1, 1, 60] },
  ],
  [
    'the hour',
    { start_datetime: at(1, 11), lockout_datetime: at(1, 10) },
    { starts: [11, 11, 11, 11], cutOffs: [10, 10, 9, 9], reminders: [1, 1, 60, 60] },
  ],
])('an edit of %s leaves what else was changed from a date on', async (_, changes, expected) => {
  await change(0, true, { reminders: 1, lockout_datetime: at(1, 9) });
  const third = { start_datetime: at(3, 12), lockout_datetime: at(3, 10), reminders: 60 };
  await change(2, true, third);
  attend(nth(2), true);
  await change(0, true, changes);
  expect({
    starts: hours('start_datetime'),
    cutOffs: hours('lockout_datetime'),
    reminders: values('reminders'),
  }).toEqual(expected);
  expect(attended()).toContain('01-03');
});

test.each([
  [daily({ count: 5 }), [2, 3, 4, 5, 6]],
  [daily({ count: 1 }), [2, 3, 4]],
  [daily({ until: '2099-01-03' }), [2, 3]],
  [{ recurring: 'none' }, [2, 3]],
])('a new end from the third date on, %j, holds when the series moves', async (end, expected) => {
  await change(2, true, end);
  await change(0, true, { start_datetime: at(2, 10) });
  expect(days()).toEqual(expected);
});

test('an occurrence that was moved on its own stays as far from its place in the series', async () => {
  await publish(nth(2), { form: event(20, 4) }, false);
  await change(2, true, { reminders: [5] });
  expect([days(), values('reminders')]).toEqual([
    [1, 2, 20, 4],
    [undefined, undefined, [5], [5]],
  ]);
  await publish(first, { form: event(2, 4) }, true);
  expect(days()).toEqual([2, 3, 21, 5]);
});

// From Thursday the first on.
const weekly = event(1, 5, 'weekly', { weekDays: 'TH' });
type Step = [index: number, isForAll: boolean, changes: object];
const starts = (day: number, hour: number) => ({ start_datetime: at(day, hour) });
test.each<[what: string, steps: Step[], days: number[]]>([
  [
    'moves to the day before',
    [
      [1, true, starts(7, 10)],
      [0, true, starts(1, 12)],
    ],
    [1, 7, 15, 22, 29],
  ],
  [
    'was moved to the day before, and gets another hour',
    [
      [1, false, starts(7, 10)],
      [1, true, starts(7, 12)],
    ],
    [1, 7, 15, 22, 29],
  ],
  [
    'has moved to the day of another, which gets another hour',
    [
      [2, true, starts(8, 10)],
      [1, true, starts(8, 12)],
    ],
    [1, 8, 15, 22, 29],
  ],
  [
    'is in the evening, as all are later',
    [
      [1, false, starts(8, 19)],
      [0, true, starts(1, 19)],
    ],
    [1, 8, 15, 22, 29],
  ],
  [
    'is on a Friday, as all are later',
    [
      [1, false, starts(9, 10)],
      [0, true, event(2, 5, 'weekly', { weekDays: 'FR' }).event_datetime.value],
    ],
    [2, 9, 16, 23, 30],
  ],
])('a series keeps its days and answers if one date %s', async (_, steps, expected) => {
  await publish(first, { form: weekly }, true);
  attend(nth(2));
  for (const step of steps) await change(...step);
  expect([days(), attended()]).toEqual([expected, [`01-${expected[2]}`]]);
});

test('an occurrence in a room of its own stays there until the series changes rooms', async () => {
  const { store } = platform;
  const home = found(store.folders.get(first.folderId ?? 0), 'Folder');
  const folderIn = (roomId: number) => store.folders.add({ ...home, id: undefined, roomId }).id;
  const roomIds = ['Board', 'Lounge'].map((name) => store.rooms.add(newRoom({ name })).id);
  const [shelf, board, lounge] = [home.roomId, ...roomIds].map(folderIn);
  const places = () => current().map(({ folderId }) => folderId);

  await publish(nth(2), {}, false, { folderId: board });
  // Clients send the folder with every edit.
  await publish(first, { title: 'Sail' }, true, { folderId: home.id });
  expect(places()).toEqual([home.id, home.id, board, home.id]);
  await publish(first, {}, true, { folderId: shelf });
  expect(places()).toEqual([shelf, shelf, board, shelf]);
  await publish(first, {}, true, { folderId: lounge });
  expect(places()).toEqual([lounge, lounge, lounge, lounge]);

  const leader = () => current().findIndex(({ series }) => series?.isLeading);
  await publish(first, {}, false, { folderId: board });
  expect(leader()).toBe(1);
  await publish(first, {}, true, { folderId: shelf });
  expect(leader()).toBe(0);
});

test('an occurrence that was changed on its own takes only what the series changes', async () => {
  const at = (day: number, hours: [from: number, to: number], more: object) => ({
    event_datetime: {
      value: {
        ...event(day, 4).event_datetime.value,
        start_datetime: Date.UTC(2099, 0, day, hours[0]) / 1000,
        end_datetime: Date.UTC(2099, 0, day, hours[1]) / 1000,
        ...more,
      },
    },
  });
  await publish(first, { form: at(1, [10, 11], { reminders: [5] }) }, true);
  await publish(nth(2), { form: at(3, [9, 13], { reminders: [60] }) }, false);
  await publish(first, { form: at(1, [12, 13], { reminders: [5], lockout: true }) }, true);
  const expected = at(3, [12, 16], { reminders: [60], lockout: true });
  expect(timesOf(nth(2))).toEqual(expected.event_datetime.value);
});

test('an all-day occurrence keeps its day and answers if it and then the series are edited in other zones', async () => {
  const allDay = (day: string, [creator_timezone, offset]: string[], interval = 1) => ({
    event_datetime: {
      value: {
        allDayChecked: true,
        start_datetime: Date.parse(`2099-01-${day}T00:00${offset}`) / 1000,
        creator_timezone,
        recurring: { repeat: 'daily', interval, count: 4 },
      },
    },
  });
  const shown = () =>
    current().map((post) =>
      dayOf(timesOf(post)?.start_datetime ?? 0, found(timesOf(post), 'Event')),
    );
  const [berlin, auckland, newYork] = [
    ['Europe/Berlin', '+01:00'],
    ['Pacific/Auckland', '+13:00'],
    ['America/New_York', '-05:00'],
  ];
  await publish(first, { form: allDay('01', berlin) }, true);
  await publish(nth(1), { form: allDay('02', auckland) }, false);
  await publish(nth(2), { form: allDay('09', auckland) }, false);
  for (const zone of [newYork, berlin, newYork]) {
    await publish(first, { form: allDay('01', zone) }, true);
    expect(shown()).toEqual(['2099-01-01', '2099-01-02', '2099-01-09', '2099-01-04']);
  }

  attend(nth(3));
  await publish(first, { form: allDay('01', newYork, 3) }, true);
  expect(attended()).toEqual(['01-04']);
});

test('a new rule keeps answers, and does not bring a deleted occurrence back', async () => {
  deletePost(platform.actor('ada'), nth(1).id);
  attend(nth(1), true);
  await publish(first, { form: event(1, 5) }, true);
  expect(days()).toEqual([1, 3, 4, 5]);
  expect(current().map((post) => attendeesOf(platform.store, post))).toEqual([0, 1, 1, 0]);

  await publish(nth(1), { form: event(10, 4) }, true);
  expect(days()).toEqual([1, 10, 11]);
});

test('deleting the first occurrence passes the lead on; deleting all leaves none', async () => {
  deletePost(platform.actor('ada'), first.id);
  expect(current().map(({ series }) => series?.isLeading)).toEqual([true, false, false]);
  await platform.request(
    'ada',
    `mutation { deletePost(postId: ${nth(1).id}, isRecurringTemplateSaveType: true) { id } }`,
  );
  expect(current()).toEqual([]);
});

test('an invalid rule is refused and changes nothing', async () => {
  await expect(
    publish(first, { title: 'Sail', form: event(1, 4, 'hourly') }, true),
  ).rejects.toThrow('repeat rule');
  expect([first.title, days()]).toEqual(['Row', [1, 2, 3, 4]]);
});

test('a series that ends before it starts is refused, but one occurrence may move anywhere', async () => {
  const until = (day: number, lastDay: string) => ({
    event_datetime: {
      value: {
        ...event(day, 0).event_datetime.value,
        recurring: { repeat: 'daily', interval: 1, until: lastDay, count: null },
      },
    },
  });
  await publish(first, { form: until(1, '2099-01-04') }, true);
  await expect(publish(first, { form: until(9, '2099-01-04') }, true)).rejects.toThrow(
    'ends before',
  );
  expect(days()).toEqual([1, 2, 3, 4]);
  await publish(nth(1), { form: until(9, '2099-01-04') }, false);
  await change(1, true, { reminders: [5] });
  expect(days()).toEqual([1, 9, 3, 4]);
});

test('a finished series is signalled in its own folder, and to those who watch all', async () => {
  const watch = (folderId: number | null) =>
    platform.subscribe(
      'jun',
      `subscription { recurringEventsDoneProcessing(appId: 1, folderId: ${folderId}) }`,
    );
  const [other, own, all] = await Promise.all([999, first.folderId, null].map(watch));
  await publish(first, { title: 'Sail' }, true);
  const done = [{ recurringEventsDoneProcessing: true }];
  await vi.waitFor(() => expect([own, all, other]).toEqual([done, done, []]));
});

test('a scheduled series is checked at once, and expanded when it is due', async () => {
  first = draft();
  const schedule = (form: object) =>
    platform.request(
      'ada',
      'mutation M($input: UpdatePostInput!) { updatePostDraft(input: $input) { id } }',
      {
        input: { postId: first.id, content: { form }, scheduledTime: secondsNow() + 60 },
      },
    );
  await expect(schedule(event(1, 3, 'hourly'))).rejects.toThrow('repeat rule');
  await schedule(event(1, 3));
  expect(days()).toEqual([]);
  platform.advanceClock(60);
  expect(days()).toEqual([1, 2, 3]);
  expect(current().map(({ status }) => status)).toEqual(Array(3).fill('published'));
});
