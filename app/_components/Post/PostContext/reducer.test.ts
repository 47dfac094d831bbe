import { expect, test } from 'vitest';
import { PostStateAction as Do, type PostAction, reducer } from './reducer';

const content = {
  title: 'Kiln',
  mentions: '5',
  form: { text: { value: 'a' }, place: { key: 'place', value: 'b' } },
};
const state = Object.freeze({
  roomId: 1,
  folderId: 2,
  formId: 3,
  postId: 4,
  recipientUserIds: [6],
  content: Object.freeze({ ...content, form: Object.freeze(content.form) }),
});
const moved = (roomId: number | null) => ({ ...state, roomId, folderId: null, formId: null });

test.each<[string, PostAction, object]>([
  ['another room empties folder and form', { type: Do.setRoomId, roomId: 9 }, moved(9)],
  ['no room does so, too', { type: Do.setRoomId, roomId: null }, moved(null)],
  [
    'room and folder go together and leave the form',
    { type: Do.setRoomAndFolderIds, roomId: 8, folderId: 9 },
    { ...state, roomId: 8, folderId: 9 },
  ],
  [
    'a new title leaves all else that is written',
    { type: Do.updateContent, contentUpdates: { title: '' } },
    { ...state, content: { ...content, title: '' } },
  ],
  [
    "a field's new entry takes the place of the whole old one",
    { type: Do.updateForm, formUpdates: { place: { value: 'c' } } },
    { ...state, content: { ...content, form: { text: { value: 'a' }, place: { value: 'c' } } } },
  ],
  ['the content alone is emptied', { type: Do.resetContent }, { ...state, content: {} }],
])('%s', (_, action, expected) => {
  expect(reducer(state, action)).toStrictEqual(expected);
});

test('the room it is already in changes nothing, and a fresh start leaves no post id behind', () => {
  expect(reducer(state, { type: Do.setRoomId, roomId: 1 })).toBe(state);
  const fresh = { roomId: null, folderId: null, formId: null, content: {} };
  expect(reducer(state, { type: Do.resetPostState })).toStrictEqual(fresh);
  expect(() => reducer(state, { type: 13 } as never)).toThrow();
});
