/*
 * Publishes posts with event times on an in-process platform, then reads them back through
 * `searchForEvents` as another member. The first test covers the edges of a month, deleted posts,
 * field security and room membership; the second covers times that cannot be used as given. Both
 * change the store and search again, so they rely on access being worked out at the time of the
 * search.
 */
import { expect, test } from 'vitest';
import { found } from '../guards';
import { inProcess } from '../inProcess';

const SEARCH = 'query Q($input: EventSearchInput) { searchForEvents(input: $input) { text } }';
const TIMES = `query Q($input: EventSearchInput) {
  searchForEvents(input: $input) { text startTimestamp endTimestamp }
}`;

test('a month has the events that touch it in any zone, for readers of the room only', async () => {
  const platform = inProcess();
  const room = found(
    platform.store.rooms.find(({ name }) => name === 'Events & outings'),
    'Room',
  );
  const thandi = platform.colleague('thandi');
  // Event times are in seconds, so the milliseconds from `Date.parse` are divided by 1000.
  const publish = (title: string, start: string) =>
    thandi.publishPost({
      room: room.name,
      title,
      form: { event_datetime: { value: { start_datetime: Date.parse(start) / 1000 } } },
    });
  publish('Edge', '2043-03-31T23:00Z');
  publish('March', '2043-03-10T10:00Z');
  thandi.deletePost(publish('Deleted', '2043-03-11T10:00Z').id);
  const search = (input: object) => platform.request('jun', SEARCH, { input });

  // 23:00 UTC on 31 March is already 1 April in zones ahead of UTC, so Edge belongs to both
  // months. It was published first but comes last, because the order follows the start time.
  expect(await search({ monthYear: '3-2043' })).toEqual([{ text: 'March' }, { text: 'Edge' }]);
  expect(await search({ monthYear: '4-2043', roomId: room.id })).toEqual([{ text: 'Edge' }]);
  await expect(search({ monthYear: '13-2043' })).rejects.toThrow('must look like');

  const fields = platform.store.forms.all().flatMap((form) => form.fields);
  const times = fields.filter(({ name }) => name === 'event_datetime');
  for (const field of times) field.security = 'owners_only';
  expect(await search({ monthYear: '3-2043' }), 'times that only owners may read').toEqual([]);
  for (const field of times) field.security = '';

  // Without membership, a search over one's own rooms is empty, while naming the room fails as if
  // it did not exist.
  room.memberIds.delete(platform.actor('jun').member.id);
  expect(await search({ monthYear: '3-2043' })).toEqual([]);
  await expect(search({ roomId: room.id })).rejects.toThrow('Room not found');
});

test('an event with an impossible time is left out, and takes no other down', async () => {
  const platform = inProcess();
  const publish = (title: string, start_datetime: number, more = {}) =>
    platform.colleague('thandi').publishPost({
      room: 'Events & outings',
      title,
      form: { event_datetime: { value: { start_datetime, ...more } } },
    });
  const start = Date.UTC(2043, 2, 10) / 1000;
  // The half second is dropped and the unusable end is ignored, so the end falls back to the
  // start.
  publish('Fraction', start + 0.5, { end_datetime: 1e20, creator_timezone: 'Nowhere/Land' });
  publish('Long', start + 1, { end_datetime: 4e9 });
  publish('Absurd', 1e20);
  expect(await platform.request('jun', TIMES, { input: { monthYear: '3-2043' } })).toEqual([
    { text: 'Fraction', startTimestamp: start, endTimestamp: start },
    { text: 'Long', startTimestamp: start + 1, endTimestamp: 4e9 },
  ]);
});
