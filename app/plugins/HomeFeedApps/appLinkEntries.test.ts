import type { AppLinkEntry } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { expect, test } from 'vitest';
import { keepStoredFields, resolveLinks, toggleAdminLock, withSelection } from './appLinkEntries';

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

test('an administrator’s lock survives reordering, also on a room entry', () => {
  const stored = toggleAdminLock([{ t: 'room', id: 4 }], 'l4');
  const next: AppLinkEntry[] = [
    { t: 'link', id: 'wiki' },
    { t: 'link', id: 'l4' },
  ];
  expect(keepStoredFields(next, stored)).toEqual([
    { t: 'link', id: 'wiki' },
    { t: 'room', id: 4, adminLocked: false },
  ]);
  expect(toggleAdminLock(stored, 'l4')[0]?.adminLocked).toBe(true);
});
