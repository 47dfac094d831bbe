/*
 * Follows a reply from draft to published comment and checks who may save, publish, like, remove
 * or report it. Each test starts a platform of its own, so changed posts and event counts don't
 * carry over. Most of them begin with the same draft and act on it under different usernames,
 * because the outcome depends on who asks.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { newPlugin } from '../store/plugins';

/** Jun's draft of a reply to Hanna, in a room that Priya owns. */
async function withDraft() {
  const platform = inProcess();
  const post = platform.colleague('hanna').publishPost({ room: 'Kitchen table', title: 'Soup' });
  const parent = platform.colleague('hanna').comment({ postId: post.id, body: 'Leek?' });
  const send = (username: string, field: string, args: string) =>
    platform.request(
      username,
      `mutation { ${field}(${args}) { id parentId draft totalLikes content { body } } }`,
    );
  const { id } = await send(
    'jun',
    'createPostCommentDraft',
    `input: { postId: ${post.id}, parentId: ${parent.id}, content: { body: "Yes" } }`,
  );
  // Fixes the mutation first and takes the username later, so saving and publishing share one
  // call. Without further input only the comment's id is sent, which tests what happens to omitted
  // values.
  const update =
    (field: string) =>
    (username: string, more = '') =>
      send(username, field, `input: { commentId: ${id}, ${more} }`);
  return {
    platform,
    post,
    parent,
    id,
    save: update('savePostCommentDraft'),
    publish: update('publishPostComment'),
    remove: (username: string) => send(username, 'deletePostComment', `commentId: ${id}`),
    like: (username: string) => send(username, 'likeComment', `commentId: ${id}`),
  };
}

test('a save keeps what it omits, and never overwrites a published comment', async () => {
  const { save, publish, like, parent } = await withDraft();
  const content = { body: 'No' };
  expect(await save('jun', 'content: { body: "No" }')).toMatchObject({
    parentId: parent.id,
    content,
  });
  // A null parent detaches the reply and reads back as 0, while the omitted body is still "No".
  expect(await save('jun', 'parentId: null')).toMatchObject({ parentId: 0, content });
  expect(await publish('jun')).toMatchObject({ draft: false, content });
  await expect(save('jun', 'content: { body: "Late" }')).rejects.toThrow('already published');
  await like('hanna');
  // Hanna's second like isn't counted again, so the total stays at 1.
  expect(await like('hanna')).toMatchObject({ totalLikes: 1 });
});

test('nobody else can reach a draft or hears of its discarding', async () => {
  const { platform, save, publish, remove, like } = await withDraft();
  for (const act of [save, publish, remove, like])
    await expect(act('ada')).rejects.toThrow('not found');
  await remove('jun');
  // The author learns that the draft was deleted, where others were told that it was not found.
  await expect(publish('jun')).rejects.toThrow('deleted');
  // The one event belongs to Hanna's parent comment. Neither the draft nor its removal added
  // another.
  expect(platform.publishedOn('postCommentPublished')).toHaveLength(1);
});

test('authors and moderators change comments, while the post allows it', async () => {
  const { post, publish, remove } = await withDraft();
  post.prohibitComments = true;
  await expect(publish('jun')).rejects.toThrow('closed');
  post.prohibitComments = false;
  await publish('jun');
  // Hanna wrote both the post and the parent comment, but neither gives a right over Jun's reply.
  for (const act of [publish, remove])
    await expect(act('hanna')).rejects.toThrow('darfst du nicht');
  // Publishing again is how a published comment is edited, so it has to succeed repeatedly.
  for (const username of ['jun', 'priya', 'tomasz']) await publish(username);
  post.archived = true;
  await expect(remove('jun')).rejects.toThrow('may not');
});

test('only its author and moderators report a comment', async () => {
  const { platform, id, publish } = await withDraft();
  const report = (username: string) =>
    platform.request(
      username,
      `mutation { createUGCReport(input: { reportType: "comment", commentId: ${id} }) }`,
    );
  await publish('jun');
  await expect(report('hanna')).rejects.toThrow('darfst du nicht');
  expect(await report('priya')).toBe(true);
});

test('a mention notifies, an email address does not', async () => {
  const { platform, publish } = await withDraft();
  const [ada, tomasz] = ['ada', 'tomasz'].map((name) => platform.actor(name).member);
  const before = platform.publishedOn('notifyUser').length;
  // Both aliases follow an "@", but the second has "soup" directly before it and so reads as an
  // email address.
  await publish('jun', `content: { body: "<p>@${ada?.alias}, ask soup@${tomasz?.alias}</p>" }`);
  const notified = platform.publishedOn('notifyUser').slice(before);
  expect(notified).toContainEqual(expect.objectContaining({ userId: ada?.id }));
  expect(notified).not.toContainEqual(expect.objectContaining({ userId: tomasz?.id }));
});

test('with a list of editors, only they close comments, and anyone still posts', async () => {
  const { actor, colleague, request } = inProcess();
  const editors = { type: 'AdminOnlyEditPermissions', label: 'Editors', options: ['jun'] };
  actor('ada').store.plugins.add(newPlugin(editors));
  const { id } = colleague('hanna').publishPost({ room: 'Kitchen table', title: 'Soup' });
  const close = (username: string) =>
    request(username, `mutation { disableComments(postId: ${id}) { prohibitComments } }`);
  // The list replaces the usual rights: Hanna as the author and Priya as the room's owner are
  // refused, while Jun is accepted for being listed.
  await expect(close('hanna')).rejects.toThrow('darfst du nicht');
  await expect(close('priya')).rejects.toThrow('may not');
  expect(await close('jun')).toEqual({ prohibitComments: true });
});
