import type { AppLinkEntry } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { expect, test } from 'vitest';
import { resolveLinks, withSelection } from './appLinks';

test('reordering keeps locks, rewrites rooms as links and leaves unknown entries in place', () => {
  const menu = { l4: { id: 'l4', __typename: 'Link' }, wiki: { id: 'wiki', __typename: 'Link' } };
  const entries: AppLinkEntry[] = [
    { t: 'room', id: 4, locked: true },
    { t: 'link', id: 'hidden' },
    { t: 'link', id: 'wiki' },
  ];
  expect(withSelection(entries, resolveLinks(entries, menu).toReversed(), menu)).toEqual([
    { t: 'link', id: 'wiki', locked: false },
    { t: 'link', id: 'hidden' },
    { t: 'link', id: 'l4', locked: true },
  ]);
});
