import { locationQuery } from 'app/_helpers/hooks/query';
import { expect, test } from 'vitest';
import { dashboardPageOf, filtersOf, firstFolderOption, matchFolderOption } from './roomUrl';

const query = (search: string) => locationQuery({ pathname: '/rooms/5', search });

test.each([
  ['', { folderValue: 'open', showUnread: false, searchValue: 'tea' }],
  ['?folder=7&unread=1&q=a+b', { folderValue: '7', showUnread: true, searchValue: 'a b' }],
  ['?folder&unread=&q=', { folderValue: 'open', showUnread: false, searchValue: 'tea' }],
])('the filters after going to "%s"', (search, filters) => {
  const before = { folderValue: '3', showUnread: true, searchValue: 'tea' };
  expect({ ...before, ...filtersOf(query(search), 'open') }).toEqual(filters);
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
