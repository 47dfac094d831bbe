import { beforeEach, expect, test } from 'vitest';
import { secondsNow } from '../clock';
import { FORMS } from '../demo/forms';
import { found } from '../guards';
import { inProcess } from '../inProcess';
import type { Post } from '../store/posts';
import { newRoom, type Room } from '../store/rooms';
import { seriesOf } from './series';

let platform: ReturnType<typeof inProcess>;
beforeEach(() => {
  platform = inProcess();
});

const idOf = (username: string) => platform.actor(username).member.id;

/** A private room of the first member, whose posts have a note that only owners read and write. */
function roomOf(...usernames: string[]) {
  const { store } = platform;
  const [owner = 0, ...others] = usernames.map(idOf);
  const people = { ownerIds: new Set([owner]), memberIds: new Set([owner, ...others]) };
  const room = store.rooms.add(newRoom({ name: `Of ${usernames}`, isPrivate: true, ...people }));
  const form = found(store.forms.get(FORMS.event), 'Form');
  const [sample] = form.fields;
  if (sample && !form.fields.some(({ name }) => name === 'note')) {
    const note = { id: 9001, name: 'note', type: 'input', options: {}, required: false };
    form.fields = [...form.fields, { ...sample, ...note, security: 'owners_only' }];
  }
  const folder = {
    roomId: room.id,
    name: 'Plans',
    formId: form.id,
    subscriberIds: new Set<number>(),
  };
  return { ...room, folderId: store.folders.add(folder).id };
}
type Place = Room & { folderId: number };

const publish = (username: string, { id }: Post, more: object) =>
  platform.request(
    username,
    'mutation ($input: UpdatePostInput!) { publishPost(input: $input) { id } }',
    { input: { postId: id, ...more } },
  );
const move = (username: string, post: Post, { folderId }: Place) =>
  publish(username, post, { folderId, isRecurringTemplateSaveType: true });
const writeNote = (username: string, post: Post, value: string) =>
  publish(username, post, { content: { form: { note: { value } } } });

async function readBy(username: string, { id }: Post) {
  const { content, totalComments } = await platform.request(
    username,
    `{ getPost(postId: ${id}) { totalComments content { form } } }`,
  );
  const { comments } = await platform.request(
    username,
    `{ getPostCommentsPaginated(input: { postId: ${id} }) { comments { content { body } } } }`,
  );
  expect(comments).toHaveLength(totalComments);
  return [
    JSON.parse(content.form).note?.value,
    ...comments.map((one: { content: { body: string } }) => one.content.body),
  ];
}

test.each([
  ['a post', 0],
  ['a later occurrence', 1],
])('a move, there or back, opens nothing that others wrote in %s', async (_, index) => {
  const [office, own] = [roomOf('hanna', 'jun'), roomOf('jun', 'bo')];
  const value = { start_datetime: secondsNow(), recurring: { repeat: 'daily', count: 2 } };
  const first = platform.colleague('jun').publishPost({
    folderId: office.folderId,
    title: 'Appraisal',
    form: { event_datetime: { value } },
  });
  const post = found(seriesOf(platform.store, first)[index], 'Occurrence');
  const comment = platform.colleague('hanna').comment({ postId: post.id, body: 'No raise' });
  await writeNote('hanna', post, 'Leaves soon');

  await move('jun', first, own);
  expect(post.roomId).toBe(own.id);
  expect(() => platform.colleague('jun').editComment(comment.id, 'Yes')).toThrow('may not');
  expect(await readBy('jun', post)).toEqual([undefined, 'No raise']);
  expect(await readBy('bo', post)).toEqual([undefined]);
  await writeNote('jun', post, 'Stays');
  await platform.request('jun', `mutation { featurePost(postId: ${post.id}) { id } }`);

  await move('jun', first, office);
  expect(post.featured).toBe(false);
  expect(await readBy('jun', post)).toEqual([undefined, 'No raise']);
  expect(await readBy('hanna', post)).toEqual(['Leaves soon', 'No raise']);
  platform.colleague('hanna').editComment(comment.id, 'Never');
});

test('the members of both rooms hear of a move', async () => {
  const [office, own] = [roomOf('hanna', 'jun'), roomOf('jun', 'bo')];
  const post = platform.colleague('jun').publishPost({ folderId: office.folderId, title: 'Pay' });
  await move('jun', post, own);
  const events = platform.publishedOn('unreadPostCountUpdate');
  expect(events).toContainEqual(
    expect.objectContaining({ userId: idOf('hanna'), roomId: office.id, action: 'shelve_post' }),
  );
  expect(events).toContainEqual(
    expect.objectContaining({ userId: idOf('bo'), roomId: own.id, action: 'new_post' }),
  );
});

test('who answered, liked and read a post in a private room stays unknown outside it', async () => {
  const [office, own] = [roomOf('hanna', 'jun', 'greta'), roomOf('bo', 'jun')];
  const value = { start_datetime: secondsNow() + 600 };
  const post = platform.colleague('jun').publishPost({
    folderId: office.folderId,
    title: 'Farewell',
    form: { event_datetime: { value } },
  });
  const field = found(platform.store.forms.get(post.formId), 'Form').fields.find(
    ({ type }) => type === 'viewer_input',
  );
  await readBy('greta', post);
  await platform.request('greta', `mutation { likePost(postId: ${post.id}) { id } }`);
  await platform.request(
    'greta',
    `mutation { setViewerInput(input: {
      postId: ${post.id}, formFieldId: ${field?.id}, value: "Attending"
    }) { id } }`,
  );
  await move('jun', post, own);

  const namesFor = async (username: string) => {
    const [answers, likes, views, { totalLikes }] = await Promise.all(
      [
        `getPostViewerInputStats(input: { postId: ${post.id} }) { users { user { username } } }`,
        `getPostLikes(postId: ${post.id}) { username }`,
        `getPostViews(postId: ${post.id}) { views { user { username } } }`,
        `getPost(postId: ${post.id}) { totalLikes }`,
      ].map((field) => platform.request(username, `{ ${field} }`)),
    );
    expect(likes).toHaveLength(totalLikes);
    return [answers, likes, views].map((names) => JSON.stringify(names).includes('greta'));
  };
  expect(await namesFor('bo')).toEqual([false, false, false]);
  expect(await namesFor('jun')).toEqual([true, true, true]);
  const answer = `mutation { adminSetViewerInput(input: {
    postId: ${post.id}, userId: ${idOf('greta')}, value: "Attending"
  }) }`;
  await expect(platform.request('bo', answer)).rejects.toThrow('Member not found');
});

test('a reply is for those who may read the comment it belongs to', async () => {
  const [office, own] = [roomOf('hanna', 'jun'), roomOf('jun', 'bo')];
  const post = platform.colleague('jun').publishPost({ folderId: office.folderId, title: 'Pay' });
  const { id: parentId } = platform.colleague('hanna').comment({ postId: post.id, body: 'No' });
  await move('jun', post, own);
  platform.colleague('jun').comment({ postId: post.id, parentId, body: 'No, @bo?' });
  expect(await readBy('bo', post)).toEqual([undefined]);
  expect(platform.store.inboxes.get(idOf('bo'))?.has(post.id)).not.toBe(true);
});

test('comments from a public room move along, and outlast it', async () => {
  const [open, own] = [roomOf('hanna', 'jun'), roomOf('jun', 'bo')];
  found(platform.store.rooms.get(open.id), 'Room').isPrivate = false;
  const post = platform.colleague('jun').publishPost({ folderId: open.folderId, title: 'Picnic' });
  platform.colleague('hanna').comment({ postId: post.id, body: 'Yes' });
  await move('jun', post, own);
  expect(await readBy('bo', post)).toEqual([undefined, 'Yes']);
  await platform.request('hanna', `mutation { deleteRoom(roomId: ${open.id}) { id } }`);
  expect(await readBy('bo', post)).toEqual([undefined, 'Yes']);
});

test('a published private post stays private', async () => {
  const post = platform.colleague('jun').publishPost({ title: 'Psst', recipientIds: [idOf('bo')] });
  platform.colleague('bo').comment({ postId: post.id, body: 'Never tell' });
  await expect(move('jun', post, roomOf('jun', 'hanna'))).rejects.toThrow('stays private');
  expect(post.roomId).toBeNull();
});

test('whoever only edits a post in a wiki room cannot take it elsewhere', async () => {
  const [wiki, own] = [roomOf('hanna', 'jun', 'bo'), roomOf('bo')];
  found(platform.store.rooms.get(wiki.id), 'Room').options = { ...wiki.options, wiki: true };
  const post = platform.colleague('jun').publishPost({ folderId: wiki.folderId, title: 'Recipe' });
  await publish('bo', post, { content: { title: 'Soup' } });
  await expect(move('bo', post, own)).rejects.toThrow('author');
  expect(post).toMatchObject({ title: 'Soup', roomId: wiki.id });
});

test('a scheduled post brings no owners’ values from a room of its author’s own', async () => {
  const [office, own] = [roomOf('hanna', 'jun'), roomOf('jun')];
  const save = (field: string, type: string, input: object) =>
    platform.request('jun', `mutation ($input: ${type}!) { ${field}(input: $input) { id } }`, {
      input,
    });
  const { id: postId } = await save('createPostDraft', 'CreatePostInput', {
    folderId: office.folderId,
    content: {
      title: 'Raise',
      form: { event_datetime: { value: { start_datetime: secondsNow() } } },
    },
    scheduledTime: secondsNow() + 600,
  });
  const content = { form: { note: { value: 'Approved' } } };
  await save('updatePostDraft', 'UpdatePostInput', { postId, folderId: own.folderId, content });
  await save('updatePostDraft', 'UpdatePostInput', { postId, folderId: office.folderId });
  platform.advanceClock(600);
  expect(await readBy('hanna', found(platform.store.posts.get(postId), 'Post'))).toEqual([
    undefined,
  ]);
});
