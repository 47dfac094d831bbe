import { getSearchRoomEntity, getSearchUserEntity } from 'app/vantor/hooks/search/searchEntities';
import { expect, test } from 'vitest';
import { toContact } from './ContactValue';
import { contactEntries, withSelection } from './contactEntries';

test('a new contact keeps the button text but not the previous picture; clearing drops both', () => {
  const room = withSelection({ button_label: 'Ask' }, [
    getSearchRoomEntity({ id: 2, name: 'Bees', iconUrl: 'bee.png' }),
  ]);
  expect(room).toStrictEqual({
    type: 'room',
    id: 2,
    name: 'Bees',
    image: 'bee.png',
    button_label: 'Ask',
  });
  expect(withSelection(room, [getSearchUserEntity({ id: 5, displayName: 'Ada' })])).toStrictEqual({
    type: 'users',
    id: 5,
    name: 'Ada',
    button_label: 'Ask',
  });
  expect(withSelection(room, [])).toStrictEqual({});
});

test('a stored "loop" is a room', () => {
  expect(contactEntries({ type: 'loop', id: 2, name: 'Bees' })).toMatchObject([{ id: 'room-2' }]);
});

test.each([
  ['/files/bee.png', { id: 2, image: '/files/bee.png' }],
  ['data:image/svg+xml,%3Csvg/%3E', { id: 2 }],
])('a post names only pictures that a browser can draw at once: %s', (image, expected) => {
  expect(toContact({ id: 2, image })).toStrictEqual(expected);
});
