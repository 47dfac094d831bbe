import { beforeEach, expect, test } from 'vitest';
import { secondsNow } from '../clock';
import { addVideo } from '../demo/attachments';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import { entriesOf } from '../store/inbox';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

const INPUTS = {
  createPostDraft: 'CreatePostInput',
  createPrivatePostDraft: 'CreatePrivatePostInput',
  updatePostDraft: 'UpdatePostInput',
  publishPost: 'UpdatePostInput',
  publishPrivatePost: 'UpdatePrivatePostInput',
};

/** Runs a mutation and returns the stored post. */
async function send(username: string, field: keyof typeof INPUTS, input: object) {
  const query = `mutation M($input: ${INPUTS[field]}!) { ${field}(input: $input) { id } }`;
  return stored(await platform.request(username, query, { input }));
}
const act = async (username: string, field: string, postId: number) =>
  stored(await platform.request(username, `mutation { ${field}(postId: ${postId}) { id } }`));
const stored = ({ id }: { id: number }) => found(platform.store.posts.get(id), 'Post');

const idOf = (username: string) => platform.actor(username).member.id;
const roomNamed = (name: string) =>
  found(
    platform.store.rooms.find((room) => room.name === name),
    name,
  );
const draftIn = (username: string, room: string, content: object = { title: 'Kiln' }) => {
  const folder = platform.store.folders.find(({ roomId }) => roomId === roomNamed(room).id);
  return send(username, 'createPostDraft', { folderId: folder?.id, content });
};
const notifiedOf = (postId: number) =>
  ['noor', 'priya', 'tomasz'].filter((name) =>
    entriesOf(platform.store, idOf(name)).some(({ id }) => id === postId),
  );
const upload = (username: string) => {
  const { attachments } = platform.store;
  const sample = found(attachments.all()[0], 'Attachment');
  return attachments.add({ ...sample, id: undefined, ownerId: idOf(username), draft: true });
};

test.each([
  ['kwabena', 'standard', ['noor']],
  ['kwabena', 'silent', []],
  ['kwabena', 'allMembers', ['noor', 'priya']],
  // Only the room's administrators may notify everyone.
  ['greta', 'allMembers', ['noor']],
])('%s publishing with the policy %s notifies %j', async (author, notifyPolicy, notified) => {
  roomNamed('Glassworks').subscriberIds = new Set([idOf('noor')]);
  const { id } = await draftIn(author, 'Glassworks');
  await send(author, 'publishPost', { postId: id, notifyPolicy });
  expect(notifiedOf(id)).toEqual(notified);
});

test('a request notifies the room’s owners, and so does its edit unless it is silent', async () => {
  const { id: postId } = await draftIn('jun', 'IT help');
  await send('jun', 'publishPost', { postId, notifyPolicy: 'silent' });
  await send('jun', 'publishPost', { postId, notifyPolicy: 'silent' });
  expect(notifiedOf(postId)).toEqual([]);
  await send('jun', 'publishPost', { postId, notifyPolicy: 'standard' });
  expect(notifiedOf(postId)).toEqual(['tomasz']);
});

test('a scheduled post is published when due, unless cancelled, deleted or no longer allowed', async () => {
  const file = upload('greta');
  const schedule = async (username: string) => {
    const { id } = await draftIn(username, 'Glassworks', { title: 'Kiln', attachments: [file] });
    return send(username, 'updatePostDraft', { postId: id, scheduledTime: secondsNow() + 600 });
  };
  await draftIn('greta', 'Glassworks', { attachments: [file] });
  expect(file.draft).toBe(true);
  const posts = await Promise.all([
    schedule('greta'),
    schedule('greta'),
    schedule('greta'),
    schedule('noor'),
  ]);
  const [due, cancelled, deleted] = posts;
  expect(file.draft).toBe(false);
  await act('greta', 'cancelScheduledPost', cancelled.id);
  await act('greta', 'deletePost', deleted.id);
  roomNamed('Glassworks').memberIds.delete(idOf('noor'));

  platform.advanceClock(500);
  expect(due.status).toBe('scheduled');
  platform.advanceClock(100);
  expect(posts.map(({ status }) => status)).toEqual(['published', 'draft', 'scheduled', 'draft']);
  expect(platform.publishedOn('postPublishedInHomefeed')).toEqual([due]);
});

test('a private post reaches its recipients only, without its deleted files', async () => {
  const [kept, removed] = [upload('jun'), upload('jun')];
  const { id: postId } = await send('jun', 'createPrivatePostDraft', {
    content: { title: 'Psst' },
  });
  const publish = (input: object) => send('jun', 'publishPrivatePost', { postId, ...input });
  await expect(publish({})).rejects.toThrow('recipient');
  await expect(send('jun', 'publishPost', { postId })).rejects.toThrow('recipient');
  await expect(publish({ recipientEmails: ['who@example.org'] })).rejects.toThrow(
    'who@example.org',
  );

  const post = await publish({
    recipientUserIds: [idOf('noor')],
    content: { attachments: [kept, kept, { ...removed, deleted: true }] },
  });
  expect(post).toMatchObject({ title: 'Psst', attachmentIds: [kept.id] });
  expect(notifiedOf(postId)).toEqual(['noor']);
  const withGreta = { recipientUserIds: [idOf('noor'), idOf('greta')] };
  await expect(publish(withGreta)).rejects.toThrow('newcomer');
  await expect(act('ada', 'deletePost', postId)).rejects.toThrow('not found');
});

test('a clone is the caller’s draft, with its own copies of the files', async () => {
  const image = upload('greta');
  const text = (id?: number) => `<img src="INLINE_IMAGE:${id}">`;
  const { id } = await draftIn('greta', 'Glassworks', {
    title: 'Kiln',
    attachments: [image],
    form: { text: { value: text(image.id) } },
  });
  await send('greta', 'publishPost', { postId: id });
  await expect(act('noor', 'clonePost', id)).rejects.toThrow('may not');

  const clone = await act('kwabena', 'clonePost', id);
  expect(clone).toMatchObject({ status: 'draft', title: 'Kiln', authorId: idOf('kwabena') });
  expect(clone.attachmentIds).not.toContain(image.id);
  expect(clone.form.text?.value).toBe(text(clone.attachmentIds[0]));
});

/** A published post of Glassworks with a streamed video in its field. */
async function filmPost() {
  const { store } = platform;
  const folder = store.folders.find(
    ({ name, roomId }) => name === 'On film' && roomId === roomNamed('Glassworks').id,
  );
  const videoId = addVideo(store, 'blowing', false);
  found(store.attachments.get(videoId), 'Video').ownerId = idOf('greta');
  const content = { title: 'Kiln', form: { video: { value: [{ id: videoId }] } } };
  const { id } = await send('greta', 'createPostDraft', { folderId: folder?.id, content });
  return { videoId, post: await send('greta', 'publishPost', { postId: id }) };
}
const fileDetails = async (username: string, id: unknown) => {
  const query = `{ getAttachment(attachmentId: ${id}) { typeSpecificProps } }`;
  return JSON.parse((await platform.request(username, query)).typeSpecificProps);
};

test('a cloned video has signed URLs for its own stream', async () => {
  const clone = await act('greta', 'clonePost', (await filmPost()).post.id);
  const { hlsUrl, hlsFiles } = await fileDetails('greta', clone.form.video?.value);
  expect(String(hlsFiles)).toContain(`${hlsUrl}?expires`);
});

test('a file in a field for owners is hidden from other readers', async () => {
  const { post, videoId } = await filmPost();
  await fileDetails('noor', videoId);
  const { fields } = found(platform.store.forms.get(post.formId), 'Form');
  for (const field of fields) field.security = 'owners_only';
  await expect(fileDetails('noor', videoId)).rejects.toThrow('not found');
  await fileDetails('kwabena', videoId);
});

test('removing the cover’s file removes the cover', async () => {
  const image = upload('greta');
  const content = { attachments: [image], coverAttachmentId: image.id };
  const draft = await draftIn('greta', 'Glassworks', content);
  expect(draft.coverAttachmentId).toBe(image.id);
  await send('greta', 'updatePostDraft', { postId: draft.id, content: { attachments: [] } });
  expect(draft.coverAttachmentId).toBeNull();
});

test('an edit neither approves a pending post nor revives a deleted one', async () => {
  const post = Object.assign(await draftIn('greta', 'Glassworks'), { status: 'pending' });
  await send('greta', 'publishPost', { postId: post.id, content: { title: 'Edited' } });
  expect(post).toMatchObject({ status: 'pending', title: 'Edited' });
  await act('greta', 'deletePost', post.id);
  await expect(send('greta', 'publishPost', { postId: post.id })).rejects.toThrow('gelöscht');
});

test('a blank title, a blank required field or a broken pattern refuses a publish, a schedule and an edit', async () => {
  const post = await draftIn('greta', 'Glassworks', {});
  for (const field of platform.store.forms.get(post.formId)?.fields ?? []) {
    field.required = field.name === 'text';
    field.validationRegex = '/^[A-Z]/';
  }
  const postId = post.id;
  const both = 'Der Titel fehlt, „Text“ fehlt';
  await expect(send('greta', 'publishPost', { postId })).rejects.toThrow(both);
  const scheduledTime = secondsNow() + 600;
  await expect(send('greta', 'updatePostDraft', { postId, scheduledTime })).rejects.toThrow(both);
  expect(post.status).toBe('draft');

  const publish = (title: string, value: string) =>
    send('greta', 'publishPost', { postId, content: { title, form: { text: { value } } } });
  await publish('Kiln', 'Hot');
  await expect(publish('Oven', '')).rejects.toThrow('„Text“ fehlt');
  await expect(publish('Oven', 'cold')).rejects.toThrow('„Text“ ist nicht gültig');
  expect(post).toMatchObject({ status: 'published', title: 'Kiln' });
});
