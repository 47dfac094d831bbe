import { expect, test } from 'vitest';
import { filterPlugins } from './filterPlugins';

const plugins = [
  { id: 1, type: 'MenuLink', label: 'Boats', options: { title: 'Ferry home' } },
  { id: 2, type: 'MenuLink', options: null },
  { id: 3, type: 'Legacy', options: { pluginUniqueId: 'payroll' } },
  { id: 4, type: 'HomePage', options: { title: 'Ferry' } },
];

test.each([
  ['', [1, 2, 3, 4]],
  ['HOME', [1, 4]],
  ['ferry', [1]],
  ['pay', [3]],
  ['boats', [1]],
])('"%s" finds %j', (word, ids) => {
  expect(filterPlugins(plugins, word).map(({ id }) => id)).toEqual(ids);
});
