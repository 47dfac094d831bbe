import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import { expect, test } from 'vitest';
import { isPreset } from './presets';
import { PostStateAction as Do, type PostAction, reducer } from './reducer';
import type { PostEditorState } from './types';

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
  ['changing the room resets folder and form', { type: Do.setRoomId, roomId: 9 }, moved(9)],
  ['clearing the room resets them too', { type: Do.setRoomId, roomId: null }, moved(null)],
  [
    'setting room and folder together keeps the form',
    { type: Do.setRoomAndFolderIds, roomId: 8, folderId: 9 },
    { ...state, roomId: 8, folderId: 9 },
  ],
  [
    'a new title keeps the rest of the content',
    { type: Do.updateContent, contentUpdates: { title: '' } },
    { ...state, content: { ...content, title: '' } },
  ],
  [
    "a field's new entry replaces the whole old one",
    { type: Do.updateForm, formUpdates: { place: { value: 'c' } } },
    { ...state, content: { ...content, form: { text: { value: 'a' }, place: { value: 'c' } } } },
  ],
  ['the content alone is emptied', { type: Do.resetContent }, { ...state, content: {} }],
])('%s', (_, action, expected) => {
  expect(reducer(state, action)).toStrictEqual(expected);
});

test('typing in a removed field leaves its successor of the same name alone', () => {
  const entry = { field: { id: 7, name: 'place' } as FormField, index: 0, value: 'Barn' };
  const begun = { ...state, removed: [entry] };
  const typed = { type: Do.updateForm, formUpdates: { place: { value: 'Barn 2' } }, fieldId: 7 };
  expect(reducer(begun, typed)).toEqual({ ...begun, removed: [{ ...entry, value: 'Barn 2' }] });
});

test('a default choice that its author left counts as chosen once they return to it', () => {
  const size = (value: string) => ({ size: { value } });
  const opened = reducer(state, { type: Do.preset, form: size('L') });
  const choose = (before: typeof opened, value: string) =>
    reducer(before, { type: Do.updateForm, formUpdates: size(value) });
  expect(isPreset(choose(opened, 'L'), 'size')).toBe(true);
  expect(isPreset(choose(choose(opened, 'M'), 'L'), 'size')).toBe(false);
});

test("another form keeps what was prefilled or chosen, but not the first form's defaults", () => {
  const prefilled = { day: { value: 4 } };
  const begun = { ...state, content: { form: prefilled }, presets: { form: prefilled } };
  const chosen = { type: Do.updateForm, formUpdates: { text: { value: 'a' } } } as const;
  const defaults = { type: Do.preset, form: { size: { value: 'L' } } } as const;
  const written = [defaults, chosen].reduce<PostEditorState>(reducer, begun);
  const choose = (formId: number) =>
    reducer(written, { type: Do.setFolderAndFormIds, folderId: 9, formId }).content?.form;
  expect(choose(3)).toHaveProperty('size');
  expect(choose(8)).toEqual({ ...prefilled, text: { value: 'a' } });
});

test('setting the same room is a no-op, a reset drops the post id, unknown actions throw', () => {
  expect(reducer(state, { type: Do.setRoomId, roomId: 1 })).toBe(state);
  const fresh = { roomId: null, folderId: null, formId: null, content: {} };
  expect(reducer(state, { type: Do.resetPostState })).toStrictEqual(fresh);
  expect(() => reducer(state, { type: 99 } as never)).toThrow();
});
