import type { Form } from 'app/vantor/hooks/forms/query/Form';
import type { Attachment, KnownPost } from 'app/vantor/hooks/posts/KnownPost';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { editedFilesOf } from '../../fieldTypes/FileAttachments/FileItem';
import { changesToSave } from '../changesToSave';
import { asSent, draftStatus } from '../draftStatus';
import type { ChangedContent, PostEditorState } from '../types';
import { checkIfPostIsEdited } from './checkIfPostIsEdited';
import { missingAddresses } from './comparePrivatePostRecipients';

const file = (id: number, more: Partial<Attachment> = {}) =>
  ({
    id,
    name: `${id}.png`,
    url: `/${id}`,
    note: '',
    required: false,
    inline: false,
    ...more,
  }) as Attachment;

const field = (name: string, type: string) => ({ name, type });
const form = {
  fields: [
    field('text', 'textarea'),
    field('who', 'mention'),
    field('size', 'dataset_select'),
    field('place', 'input'),
    field('pictures', 'images'),
    field('day', 'event_datetime'),
    field('viewer_input', 'viewer_input'),
  ],
} as Form;

const eventOf = (start_datetime: number, end_datetime: number, reminder: number) => ({
  start_datetime,
  end_datetime,
  reminders: [reminder],
});

const text = '<p>a<img src="INLINE_IMAGE:7"></p>';
const saved = {
  id: 1,
  room: { id: 10 },
  folder: { id: 20 },
  user: { id: 5 },
  privatePostRecipients: [{ id: 5 }, { id: 6 }, { id: 7, email: '7@b.example,seven@b.example' }],
  content: {
    title: 'Tea &amp; cake',
    coverUrl: '/1',
    attachments: [file(1), file(2)],
    mentions: [{ user_id: 8, alias: 'jun' }],
    tags: ['a', 'b'],
    form: {
      text: { value: text },
      who: { value: [{ user_id: 5 }, { group_id: 2 }, { name: 'night shift' }] },
      size: { value: [{ value: 'L', name: 'Large' }] },
      place: { value: 'Kiln' },
      day: { value: eventOf(100, 200, 15) },
      viewer_input: { value: { max_responses: 12, viewer_input: null, total_attending: 3 } },
      pictures: { value: [file(3, { type: 'image/png' })] },
    },
  },
} as unknown as KnownPost;

const isEdited = (state: PostEditorState, more = {}) =>
  checkIfPostIsEdited({ state: { form, ...state }, saved, isSuperAdmin: false, ...more });

beforeEach(() => void vi.spyOn(console, 'log').mockReturnValue());

test.each<[boolean, PostEditorState]>([
  [false, {}],
  [false, { roomId: 10, folderId: 20 }],
  [true, { roomId: 11 }],
  [true, { folderId: 21, content: {} }],
  [false, { recipientUserIds: [6, 7] }],
  [false, { recipientUserIds: [5, 6, 7] }],
  [true, { recipientUserIds: [7, 6] }],
  [true, { recipientUserIds: [6, 7], recipientEmails: ['a@b.example'] }],
  [false, { recipientUserIds: [6], recipientEmails: ['Seven@b.example'] }],
])('edited: %s, for room, folder and recipients %j', (expected, state) => {
  expect(isEdited(state)).toBe(expected);
});

const cases: Record<string, [boolean, ChangedContent][]> = {
  title: [
    [false, { title: 'Tea &amp; cake' }],
    [false, { title: 'Tea & cake' }],
    [true, { title: '' }],
  ],
  files: [
    [false, { attachments: [file(1, { name: 'b.png', url: '/new' }), file(2)] }],
    [true, { attachments: [file(2), file(1)] }],
    [true, { attachments: [file(1, { note: 'x' }), file(2)] }],
    [true, { attachments: [] }],
  ],
  cover: [
    [false, { coverAttachmentId: 1 }],
    [true, { coverAttachmentId: 2 }],
    [true, { coverAttachmentId: 3 }],
    [false, { coverAttachmentId: 99 }],
    [true, { coverAttachmentId: null }],
  ],
  'mentions and tags': [
    [false, { mentions: '8', tags: 'a,b' }],
    [true, { mentions: '' }],
    [true, { mentions: '8', tags: 'b,a' }],
    [true, { tags: [] }],
  ],
  fields: [
    [false, { form: { text: { value: `<x-y>${text}</x-y>` }, unknown: { value: 1 }, place: {} } }],
    [true, { form: { text: { value: `${text}<p>b</p>` } } }],
    [false, { form: { who: { value: 'users-5,groups-2,night shift' }, size: { value: 'L' } } }],
    [true, { form: { who: { value: 'groups-2,users-5,night shift' } } }],
    [true, { form: { place: { value: '' } } }],
    [true, { form: { place: { value: null } } }],
    [false, { form: { viewer_input: { value: { max_responses: 12 } } } }],
    [true, { form: { viewer_input: { value: { max_responses: '' } } } }],
  ],
};
describe.each(Object.entries(cases))('%s', (_, contents) => {
  test.each(contents)('edited: %s, for %j', (expected, content) => {
    expect(isEdited({ content })).toBe(expected);
  });
});

test('a saved draft is not edited by its video’s thumbnail, nor by its cover’s removal', () => {
  const attachments = [file(1, { thumbnailUrl: '/still' })];
  const draft = (coverUrl: string | null) => ({
    saved: { ...saved, draft: true, content: { attachments, coverUrl } },
  });
  const uploaded = { attachments: [file(1, { thumbnailUrl: null })], coverAttachmentId: 1 };
  expect(isEdited({ content: uploaded }, draft('/still'))).toBe(false);
  expect(isEdited({ content: { coverAttachmentId: null } }, draft('/still'))).toBe(true);
  expect(isEdited({ content: { coverAttachmentId: null } }, draft(null))).toBe(false);
});

test('filtered-out HTML counts only for super admins; no form or saved post means no edit', () => {
  const state = { content: { form: { text: { value: `<x-y>${text}</x-y>` } } } };
  expect(isEdited(state, { isSuperAdmin: true })).toBe(true);
  expect(isEdited({ content: { form: { place: { value: 'x' } } }, form: undefined })).toBe(false);
  expect(isEdited({ content: { title: 'x' } }, { saved: null })).toBe(false);
});

test.each<[string, PostEditorState, object]>([
  [
    'only changes are sent',
    {
      roomId: 10,
      folderId: 20,
      content: { title: 'Tea & cake', tags: 'a,b', form: { place: { value: 'Kiln' } } },
    },
    { content: {} },
  ],
  [
    'lists are merged',
    {
      content: {
        tags: 'b,d',
        mentions: '',
        attachments: editedFilesOf([file(1), file(2), file(3)]),
        form: { who: { value: 'users-5,users-9' } },
      },
    },
    {
      content: {
        tags: 'b,d,c',
        mentions: '9',
        attachments: editedFilesOf([file(2), file(3), file(4)]),
        form: { who: { value: 'users-5,users-9,users-6' } },
      },
    },
  ],
  [
    'a text that both have changed is contested',
    { folderId: 21, content: { form: { text: { value: '<p>mine</p>' } } } },
    { folderId: 21, content: { form: { text: { value: '<p>mine</p>' } } }, isContested: true },
  ],
  [
    "an event keeps a colleague's day beside a new reminder",
    { content: { form: { day: { value: eventOf(100, 200, 30) } } } },
    { content: { form: { day: { value: eventOf(300, 400, 30) } } } },
  ],
  [
    'an event that both have moved does not end before it starts',
    { content: { form: { day: { value: eventOf(100, 250, 15) } } } },
    { content: { form: { day: { value: eventOf(100, 250, 15) } } }, isContested: true },
  ],
])("saving after a colleague's changes: %s", (_, state, expected) => {
  const { content } = saved;
  const newest = {
    ...saved,
    content: {
      ...content,
      tags: ['a', 'b', 'c'],
      mentions: [...Object(content?.mentions), { user_id: 9, alias: 'ada' }],
      attachments: [file(2), file(4)],
      form: {
        ...Object(content?.form),
        text: { value: '<p>theirs</p>' },
        day: { value: eventOf(300, 400, 15) },
        who: { value: [...Object(content?.form).who.value, { user_id: 6 }] },
      },
    },
  };
  const changes = changesToSave({ state: { ...state, form }, saved, newest, isSuperAdmin: false });
  expect(changes).toEqual({ isContested: false, ...expected });
});

test.each<[string, Partial<KnownPost>, PostEditorState, PostEditorState?]>([
  ['open', { draft: true }, { content: { title: 'new' } }],
  ['published', {}, { content: { title: 'Tea & cake' } }],
  ['ended', {}, { content: { title: 'new' } }],
  ['ended', { scheduledDraft: true }, { content: { title: 'Tea & cake' } }],
  // The server may have changed what it was sent.
  ['published', {}, { content: { title: 'new' } }, { content: { title: 'new' } }],
  ['scheduled', { scheduledDraft: true }, { content: {} }, { content: {} }],
  ['ended', {}, { content: { title: 'newer' } }, { content: { title: 'new' } }],
  ['ended', { deleted: true }, { content: {} }, { content: {} }],
])(
  'a draft is %s: as a post %j with the text %j, after sending %j',
  (status, more, state, sent) => {
    const written = { ...state, postId: 1, sent: sent && asSent({ ...sent, postId: 1 }) };
    const post = { ...saved, ...more };
    expect(draftStatus(post, { state: written, isSuperAdmin: false })).toBe(status);
  },
);

test.each<[string[], string[], PostEditorState]>([
  [[], ['seven@b.example'], { recipientUserIds: [6] }],
  [['a@b.example'], ['a@b.example', '7@b.example'], { recipientUserIds: [6] }],
  // Somebody who hides their address.
  [[], ['six@b.example', '7@b.example'], {}],
])('a draft loses %j of %j', (missing, recipientEmails, state) => {
  expect(missingAddresses({ state: { ...state, recipientEmails }, saved })).toEqual(missing);
});
