/*
 * Saves post drafts through requests to an in-process platform, then compares what comes back with
 * what the platform's store holds. Each test starts from a new platform, which `folderOf`, `save`
 * and `read` share through one variable. A typical test finds a folder by its room, saves a draft
 * as a named member and checks the reply, the refusal or the stored post.
 */
import { beforeEach, expect, test } from 'vitest';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { filesOf } from './formValues';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

const folderOf = (roomName: string) => {
  const room = platform.store.rooms.find(({ name }) => name === roomName);
  return platform.store.folders.find(({ roomId }) => roomId === room?.id)?.id;
};

interface Draft {
  id: number;
  content: { title: string; tags: string[]; mentions: string; form: string };
}

/**
 * The input type's name is derived from the operation's: "createPostDraft" gives "CreatePostInput"
 * and "updatePostDraft" gives "UpdatePostInput". An operation that breaks this pattern needs its
 * own request, as the last test has.
 */
const save = (username: string, operation: string, input: object): Promise<Draft> =>
  platform.request(
    username,
    `mutation Save($input: ${operation[0]?.toUpperCase()}${operation.slice(1).replace('Draft', 'Input')}!) {
      ${operation}(input: $input) { id draft content { title tags mentions form } } }`,
    { input },
  );

/**
 * Mentions and form values arrive as JSON text. Parsing them lets `toEqual` compare their
 * structure, so the order of keys doesn't matter.
 */
const read = ({ title, tags, mentions, form }: Draft['content']) => ({
  title,
  tags,
  mentions: JSON.parse(mentions),
  form: JSON.parse(form),
});

test('each save is merged into the draft, and content round-trips unchanged', async () => {
  // The entity here and the bare "&" in the title would both reveal escaping or unescaping on the
  // way in or out.
  const text = '<p>a &amp; b</p>';
  const folderId = folderOf('Ideas');
  const { id, content } = await save('jun', 'createPostDraft', {
    folderId,
    content: { title: 'A & B', form: { text: { value: text } }, mentions: '1,2', tags: 'a,b' },
  });
  const [one, two] = platform.store.members.pick([1, 2]);
  const written = {
    title: 'A & B',
    tags: ['a', 'b'],
    mentions: [
      { user_id: 1, alias: one?.alias },
      { user_id: 2, alias: two?.alias },
    ],
    form: { text: { name: 'text', value: text } },
  };
  expect(read(content)).toEqual(written);

  // Tags and form are left out, so they must survive. An empty string is a change, not an
  // omission: the title is cleared, and the mentions split into no entries at all.
  const saved = await save('jun', 'updatePostDraft', {
    postId: id,
    folderId,
    content: { title: '', mentions: '' },
  });
  expect(read(saved.content)).toEqual({ ...written, title: '', mentions: [] });
});

test('only the author can save a draft, and only until it is published', async () => {
  const draft = await save('jun', 'createPostDraft', { folderId: folderOf('Ideas'), content: {} });
  const { id } = platform.colleague('jun').publishPost({ room: 'Ideas', title: 'Out' });
  await expect(save('ada', 'updatePostDraft', { postId: draft.id })).rejects.toThrow('not found');
  await expect(save('jun', 'updatePostDraft', { postId: id })).rejects.toThrow('No draft');
  const elsewhere = { folderId: folderOf('Lakeside news'), content: { title: 'x' } };
  await expect(save('jun', 'createPostDraft', elsewhere)).rejects.toThrow('may not post');
});

test('content with a malformed part is refused, and its draft not kept', async () => {
  const folderId = folderOf('Ideas');
  const before = platform.store.posts.all().length;
  // Each key is the name that the refusal must quote. The first five fail the shape checks in
  // `contentFrom`; the last passes them and is refused for its field, because a text field takes
  // no object.
  const malformed = {
    title: { title: null },
    tags: { tags: 5 },
    mentions: { mentions: [{ user_id: 1 }] },
    attachments: { attachments: 'a,b' },
    form: { form: { text: 'Hello' } },
    text: { form: { text: { value: { nested: 'Hello' } } } },
  };
  for (const [part, content] of Object.entries(malformed)) {
    const refusal = `The ${part} is malformed`;
    await expect(save('jun', 'createPostDraft', { folderId, content })).rejects.toThrow(refusal);
  }
  expect(platform.store.posts.all()).toHaveLength(before);
});

// Both contents have valid shapes, since " " is a string and the event's value is a record. The
// refusal therefore has to come from a later check.
test.each([
  ['Title is required', { title: ' ' }],
  [
    'repeat rule',
    {
      title: 'Walk',
      form: {
        text: { value: 'Come' },
        event_datetime: { value: { start_datetime: 1, recurring: { repeat: 'never', count: 3 } } },
      },
    },
  ],
])(
  'a draft that is scheduled at once is refused with "%s", and not kept',
  async (reason, content) => {
    const before = platform.store.posts.all().length;
    const input = { folderId: folderOf('Ideas'), content, scheduledTime: 2e9 };
    await expect(save('jun', 'createPostDraft', input)).rejects.toThrow(reason);
    expect(platform.store.posts.all()).toHaveLength(before);
  },
);

test('a draft can neither take nor annotate somebody else’s file', async () => {
  const { store } = platform;
  const jun = platform.actor('jun').member.id;
  const theirs = found(
    store.attachments.find(({ ownerId }) => ownerId !== jun),
    'Attachment',
  );
  // A copy that differs only in id and owner, so nothing but ownership can explain why one file is
  // accepted and the other isn't.
  const own = store.attachments.add({ ...theirs, id: undefined, ownerId: jun });
  const attachments = [theirs, own].map(({ id }) => ({ id, note: 'Mine' }));
  const folderId = folderOf('Ideas');
  // A value whose name matches no field is kept unchecked, so this one can hold the id of somebody
  // else's file.
  const { id } = await save('jun', 'createPostDraft', {
    folderId,
    content: { attachments, coverAttachmentId: theirs.id, form: { loot: { value: [theirs.id] } } },
  });
  const draft = found(store.posts.get(id), 'Post');
  expect(draft).toMatchObject({ attachmentIds: [own.id], coverAttachmentId: null });
  expect([theirs.note, own.note]).toEqual(['', 'Mine']);

  // Nor by moving to a form in which an unchecked value becomes a list of files.
  const form = found(store.forms.get(draft.formId), 'Form');
  // Under this form the stored "loot" value would be read as attachment ids.
  const fields = form.fields.slice(0, 1).map((one) => ({ ...one, name: 'loot', type: 'files' }));
  const formId = store.forms.add({ ...form, id: undefined, fields }).id;
  const folder = found(store.folders.get(folderId ?? 0), 'Folder');
  const other = store.folders.add({ ...folder, id: undefined, formId });
  await save('jun', 'updatePostDraft', { postId: id, folderId: other.id });
  expect(filesOf(store, draft)).toEqual([own]);

  // Whoever may edit the post keeps the author's files.
  platform.colleague('jun').editPost(id, {});
  // Ada sends both ids. `usableFiles` accepts jun's file from her because it is already attached,
  // but not the other one.
  await platform.request(
    'ada',
    'mutation Edit($input: UpdatePostInput!) { publishPost(input: $input) { id } }',
    { input: { postId: id, content: { attachments } } },
  );
  expect(draft.attachmentIds).toEqual([own.id]);
});
