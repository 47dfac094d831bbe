import { dayjs } from 'app/_helpers/dayjs';
import type { EditedPost } from 'app/vantor/hooks/posts/subscriptions/PostUpdates';
import { defaultTheme } from 'lib/theme/theme';
import { expect, test } from 'vitest';
import {
  addResponse,
  calendarEvents,
  colorEvents,
  eventPeriod,
  type FoundEvent,
  folderColorsMap,
  isShownAsIs,
  lastTurn,
  noEvents,
} from './calendarEvents';

const colors = defaultTheme.color;
const event = (id: number, start: number, more: object = {}) =>
  ({
    id,
    allDay: false,
    startTimestamp: start,
    endTimestamp: start + 10,
    folderId: 1,
    room: { id: 1, name: 'Room' },
    ...more,
  }) as FoundEvent;

function shown(responses: [string, FoundEvent[]][], isGlobal = false, now = 100) {
  const saved = responses
    .map(([key, events]) => ({ key, events, isGlobal, folderColors: folderColorsMap(events) }))
    .reduce(addResponse, noEvents);
  const events = calendarEvents(saved);
  return colorEvents(events, { colors, now: lastTurn(events, now) });
}

test.each([
  ['Europe/Berlin', '2024-03-30T23:00Z', '2024-03-31T22:00Z', '03-31', '04-01'],
  ['Europe/Berlin', '2024-10-26T22:00Z', '2024-10-27T23:00Z', '10-27', '10-28'],
  ['America/Los_Angeles', '2024-07-02T06:30Z', '2024-07-02T06:30Z', '07-01', '07-01'],
  ['Nowhere/Land', '2024-07-01T23:30Z', '2024-07-01T23:30Z', '07-01', '07-01'],
  [null, '2024-07-01T00:00Z', '2024-07-01T00:00Z', '07-01', '07-01'],
])('an all-day event made in %s at %s keeps its days', (creatorTimezone, from, to, first, last) => {
  const more = { allDay: true, creatorTimezone, endTimestamp: dayjs(to).unix() };
  expect(eventPeriod(event(1, dayjs(from).unix(), more))).toEqual({
    start: new Date(`2024-${first}T00:00`),
    end: new Date(`2024-${last}T23:59:59.999`),
  });
});

test('a post that was only answered is shown as it is', () => {
  const datetime = { start_datetime: 10, end_datetime: 20 };
  const post = {
    deleted: false,
    archived: false,
    roomId: 1,
    folder: { id: 1 },
    content: { title: 'Regatta' },
    typeSpecificProps: { status: 'Attending', datetime },
  };
  const isShown = (change: object, shown = event(1, 10, { text: 'Regatta' })) =>
    isShownAsIs(shown, { ...post, ...change } as EditedPost);
  expect(isShown({})).toBe(true);
  const brief = { typeSpecificProps: { datetime: { start_datetime: 10 } } };
  expect(isShown(brief, event(1, 10, { text: 'Regatta', endTimestamp: 10 }))).toBe(true);
  const changes = [
    { deleted: true },
    { archived: true },
    { roomId: 2 },
    { folder: { id: 2 } },
    { content: { title: 'Spring regatta' } },
    { typeSpecificProps: null },
    { typeSpecificProps: { datetime: { ...datetime, start_datetime: 11 } } },
    { typeSpecificProps: { datetime: { ...datetime, allDayChecked: true } } },
  ];
  expect(changes.filter((change) => isShown(change))).toEqual([]);
});

test('colours follow time, then folder, and on the global calendar the room', () => {
  const colorsOf = (events: FoundEvent[], isGlobal?: boolean) =>
    shown([['a', events]], isGlobal).map(({ color }) => color);
  const [past, running] = [event(1, 0), event(2, 95)];
  const { neutral, primary, indexedBackgrounds } = colors;
  expect(colorsOf([past, running, event(3, 200)])).toEqual([neutral[300], neutral[400], primary]);
  expect(shown([['a', [running]]], false, 106)).toMatchObject([{ color: neutral[300] }]);
  expect(colorsOf([past, running, event(3, 200, { folderId: 2 })])).toEqual([
    neutral[300],
    '#a61d8d',
    '#ff5b69',
  ]);
  const rooms = Array.from({ length: 14 }, (_, id) => event(id, id, { room: { id } }));
  expect(colorsOf(rooms, true)).toEqual([...indexedBackgrounds, indexedBackgrounds[0]]);
});

test('a renamed room keeps its place and colour', () => {
  const from = (id: number, name: string) => event(id, id, { room: { id, name } });
  const rooms = [
    [from(1, 'Kitchen'), from(2, 'Ideas')],
    [from(2, 'Plans'), from(1, 'Pantry')],
  ]
    .map((events, key) => ({ key: `${key}`, events, isGlobal: true, folderColors: new Map() }))
    .reduce(addResponse, noEvents).rooms;
  expect(rooms.map(({ name }) => name)).toEqual(['Pantry', 'Plans']);
});

test('months add up, the newest copy wins, and what is gone or impossible is left out', () => {
  const events = shown([
    ['march', [event(1, 10), event(2, 20)]],
    ['april', [event(3, 30), event(4, 40)]],
    ['march', [event(1, 10), event(4, 5), event(5, 1e20)]],
  ]);
  expect(events.map(({ id }) => id)).toEqual([4, 1, 3]);
});
