import { locationQuery } from 'app/_helpers/hooks/query';
import { expect, test } from 'vitest';
import { dashboardPageOf, firstFolderOption, followUrl, matchFolderOption } from './roomUrl';

const query = (search: string) => locationQuery({ pathname: '/rooms/5', search });

test.each([
  ['5', '', { folderValue: 'open', showUnread: false, searchValue: 'tea' }],
  ['5', '?folder=7&unread=1&q=a+b', { folderValue: '7', showUnread: true, searchValue: 'a b' }],
  ['5', '?folder&unread=&q=', { folderValue: 'open', showUnread: false, searchValue: 'tea' }],
  ['6', '', { folderValue: 'open', showUnread: false, searchValue: '' }],
  ['6', '?q=milk', { folderValue: 'open', showUnread: false, searchValue: 'milk' }],
])('the filters of room 5 after going to room %s with "%s"', (roomId, search, filters) => {
  const before = { folderValue: '3', showUnread: true, searchValue: 'tea' };
  const from = { roomId: '5', query: query('?q=tea'), defaultFolder: '3' };
  const to = { roomId, query: query(search), defaultFolder: 'open' };
  expect(followUrl(before, from, to)).toEqual(filters);
});

test.each([
  ['?page=events', 'tasks', 'events'],
  ['?page=analytics', 'tasks', 'tasks'],
  ['', undefined, 'details'],
])('"%s" with the default page %s shows %s', (search, selectedDashboard, page) => {
  const dashboards = [{ key: 'events', href: '', icon: '', label: '' }];
  expect(dashboardPageOf(query(search), { dashboards, selectedDashboard })).toBe(page);
});

const options = [
  { value: 'folders', isGroupLabel: true },
  { value: 'closed', disabled: true },
  { value: '5-345', suboption: true },
  { value: '5-34', suboption: true },
  { value: '5-8', suboption: true },
  { value: '6-9' },
  { value: 8 },
];

test.each([
  ['8', '8'],
  ['34', '5-34'],
  ['3', undefined],
  ['5', undefined],
  ['9', undefined],
])('folder %s is the option %s', (folder, value) => {
  expect(matchFolderOption(options, folder)).toBe(value);
});

test('the fallback option is one that can be chosen', () => {
  expect(firstFolderOption(options)).toBe('5-345');
});
