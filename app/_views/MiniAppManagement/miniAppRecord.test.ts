/*
 * Pins down how loosely shaped server records, addresses and event lines are read, gaps and
 * malformed input included.
 */
import { expect, test } from 'vitest';
import { displayOf, endpointOf, formatEvent, resourcesOf } from './miniAppRecord';

// An empty object still counts as a database, because it is truthy. Null means the fields are
// named but no database exists.
test('resources are read from lists, maps and gaps alike', () => {
  const group = { group_id: 3, group_name: 'Planners' };
  const metadata = {
    rooms: { 1: {}, 2: {}, 3: {} },
    groups: { 3: group },
    mysql_database_info: {},
  };
  expect(resourcesOf({ metadata })).toMatchObject({
    roomCount: 3,
    groups: [{ id: 'group-3', label: 'Planners', typeSpecificProps: { id: 3 } }],
    hasDatabase: true,
  });
  expect(resourcesOf({ metadata: { rooms: [1, 2], mysql_database_info: null } })).toMatchObject({
    roomCount: 2,
    hasDatabaseFields: true,
    hasDatabase: false,
  });
  expect(resourcesOf({ metadata: null })).toMatchObject({ roomCount: 0, groups: [], appUrl: '' });
  expect(displayOf({ name: 'Stock', pluginDetails: [] })).toMatchObject({ savedName: 'Stock' });
});

// "telecom/" contains "com/" too; the cut is made at the first match, the one that ends the host.
test.each([
  ['https://apps.tarn.com/team/app', '/team/app'],
  ['https://x.com/telecom/app', '/telecom/app'],
  ['https://apps.tarn.com/', '/'],
  ['https://apps.tarn.org/app', ''],
  ['', ''],
])('the endpoint of %s', (url, endpoint) => {
  expect(endpointOf(url)).toBe(endpoint);
});

// Text before the bracketed time and from the next "[" on is dropped.
test.each([
  ['x [2021-03-04T09:05:00] started 2 [ecs] more', '03/04/2021 9:05 AM started 2 '],
  ['no time at all', 'no time at all'],
])('the event "%s"', (event, shown) => {
  expect(formatEvent(event)).toBe(shown);
});
