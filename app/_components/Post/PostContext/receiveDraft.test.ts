import type { FormField } from 'app/vantor/hooks/forms/query/Form';
import type { KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { expect, test } from 'vitest';
import { receiveDraft } from './receiveDraft';
import type { PostEditorState } from './types';

const form = {
  id: 3,
  fields: [
    { id: 1, name: 'text', type: 'textarea' },
    { id: 2, name: 'who', type: 'mention' },
    { id: 3, name: 'film', type: 'video_private' },
  ] as FormField[],
};

const draft = (content: object, more = {}) =>
  ({ id: 1, draft: true, room: { id: 1 }, folder: { id: 2 }, content, ...more }) as KnownPost;
const withText = (text: string) => ({ form: { text: { value: text } } });

const base = draft({ title: 'Plum', tags: ['a'], ...withText('warm') });

test.each<[string, PostEditorState, object, object, string[]]>([
  [
    'what is untouched, or saved already, becomes what was written there',
    { roomId: 1, folderId: 2, content: { title: 'Plums', ...withText('warm') } },
    { title: 'Plum', tags: ['a'], ...withText('hot') },
    { content: { title: 'Plums', form: {} } },
    ['text'],
  ],
  [
    'lists are merged',
    { content: { tags: 'a,b' } },
    { title: 'Plum', tags: ['a', 'c'], ...withText('warm') },
    { content: { tags: 'a,b,c' } },
    ['tags'],
  ],
  [
    'both have written the same',
    { content: withText('hot') },
    { title: 'Plum', tags: ['a'], ...withText('hot') },
    { content: withText('hot') },
    [],
  ],
])('%s', (_, state, content, expected, taken) => {
  const newest = draft(content);
  const received = receiveDraft(
    { state: { ...state, form }, saved: base, isSuperAdmin: false },
    newest,
  );
  expect(received).toMatchObject({ saved: newest, taken, contested: [], state: expected });
});

test('a text that was changed in both places stays a change, unless it was sent from here', () => {
  const state = { content: { title: 'Plums', ...withText('cold') }, form };
  const written = { state, saved: base, isSuperAdmin: false };
  const newest = draft({ title: 'Plum', tags: [], ...withText('hot') });
  const received = receiveDraft(written, newest);
  expect(received).toMatchObject({
    state,
    contested: ['text'],
    saved: { content: withText('warm') },
  });
  expect(received.saved.content?.tags).toEqual([]);
  const unanswered = [{ content: withText('hot'), form }];
  const unsure = { ...written, state: { ...state, unanswered } };
  expect(receiveDraft(unsure, newest)).toMatchObject({
    contested: [],
    saved: newest,
  });
});

test('what the server makes of a save is nothing new', () => {
  const film = (more: object) => ({ form: { film: { value: [{ id: 1, ...more }] } } });
  const captioned = { content: film({ thumbnailUrl: null, note: 'Tea' }), form };
  const before = { ...base, content: film({ thumbnailUrl: null }) };
  const processed = draft(film({ thumbnailUrl: '/still' }));
  const received = receiveDraft(
    { state: captioned, saved: before, isSuperAdmin: false },
    processed,
  );
  expect(received).toEqual({ state: captioned, saved: processed, taken: [], contested: [] });

  const withoutFile = { content: { attachments: [] }, form };
  const pictured = draft({ attachments: [{ id: 7, thumbnailUrl: '/7' }], coverUrl: '/7' });
  const answer = {
    state: withoutFile,
    saved: pictured,
    answered: withoutFile,
    isSuperAdmin: false,
  };
  expect(receiveDraft(answer, draft({ attachments: [], coverUrl: null })).taken).toEqual([]);

  // A draft keeps no address that belongs to nobody.
  const state = { recipientUserIds: [5], recipientEmails: ['lena@elsewhere.example'] };
  const mail = (ids: number[]) =>
    draft({}, { isPrivate: true, privatePostRecipients: ids.map((id) => ({ id, email: '' })) });
  const unanswered = { ...state, unanswered: [state] };
  const sent = { state: unanswered, saved: mail([]), isSuperAdmin: false };
  expect(receiveDraft(sent, mail([5])).contested).toEqual([]);
});

test('a draft that was moved elsewhere is written on there', () => {
  const state = { roomId: 1, folderId: 2, formId: 3, form, content: {} };
  const place = { room: { id: 5 }, folder: { id: 6 }, form: { id: 3 } };
  const newest = draft({ ...base.content }, place);
  const written = { state, saved: base, isSuperAdmin: false };
  expect(receiveDraft(written, newest).state).toMatchObject({ roomId: 5, folderId: 6 });
  const moved = { ...written, state: { ...state, roomId: 7, folderId: 8 } };
  expect(receiveDraft(moved, newest)).toMatchObject({ contested: ['place'], state: moved.state });
});
