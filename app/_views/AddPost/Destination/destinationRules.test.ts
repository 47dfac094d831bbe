import type { Room } from 'app/vantor/hooks/rooms/query/Room';
import { expect, test } from 'vitest';
import { type Folder, mayPostIn, offeredFolders } from './destinationRules';

const allowing = (key: string) => ({ typeSpecificProps: { settings: [{ key }] } });

test.each([
  ['a wiki', allowing('wiki'), true],
  ['a room for comments only', allowing('commenting'), false],
  ['a room that the member administers', { admins: [{ id: 7 }] }, true],
  ['a chat', { ...allowing('posting'), type: 'chat' }, false],
])('preselecting %s', (_, room, expected) => {
  expect(mayPostIn({ admins: [], ...room } as unknown as Room, 7)).toBe(expected);
});

const folders = ['discussion', 'event', 'event_vo'].map(
  (type, index) => ({ id: index + 1, form: { id: index + 11, type } }) as Folder,
);

test.each([
  [{}, [1, 2, 3]],
  [{ eventsOnly: true }, [2, 3]],
  [{ stored: { formId: 12 } }, [2]],
  [{ stored: {} }, []],
])('folders offered for %j', (filter, ids) => {
  expect(offeredFolders(folders, filter).map(({ id }) => id)).toEqual(ids);
});
