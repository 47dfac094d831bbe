import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { newPlugin } from '../store/plugins';

function setUp() {
  const platform = inProcess();
  const greta = platform.colleague('greta');
  const { id } = greta.publishPost({ room: 'Glassworks', title: 'Kiln', text: '<p>Hot</p>' });
  return { ...platform, greta, id };
}

test('only administrators of the room or the organisation may remind the unread', async () => {
  const { request, store, greta, id } = setUp();
  // Reminding needs no right to edit.
  store.plugins.add(newPlugin({ type: 'AdminOnlyEditPermissions', label: 'Editors', options: [] }));
  const remind = (username: string, commentId: number | null = null) =>
    request(username, `mutation { renotifyPostUsers(postId: ${id}, commentId: ${commentId}) }`);
  const own = greta.comment({ postId: id, body: '<p>Here</p>' });
  const other = greta.publishPost({ room: 'Glassworks', title: 'Sand', text: '<p>Dry</p>' });
  const foreign = greta.comment({ postId: other.id, body: '<p>There</p>' });

  expect(await remind('ada')).toBe(true);
  expect(await remind('kwabena', own.id)).toBe(true);
  await expect(remind('greta')).rejects.toThrow('nur Administratoren');
  await expect(remind('kwabena', foreign.id)).rejects.toThrow('Comment not found');
});

test('the views report is for everyone who may see the post', async () => {
  const { request, store, actor, id } = setUp();
  const report = (username: string) =>
    request(
      username,
      `mutation { sendPostViewsReport(input: { postId: ${id}, email: "a@b.co" }) }`,
    );
  expect(await report('jun')).toBe(true);

  const room = store.rooms.get(store.posts.get(id)?.roomId ?? 0);
  if (room) room.isPrivate = true;
  room?.memberIds.delete(actor('jun').member.id);
  await expect(report('jun')).rejects.toThrow();
});

test('views are listed latest first, however they were recorded', async () => {
  const { request, store, actor, id } = setUp();
  const created = store.posts.get(id)?.createdTimestamp ?? 0;
  store.views.set(id, actor('jun').member.id, created + 20);
  store.views.set(id, actor('ada').member.id, created + 10);
  expect(await request('jun', `{ getPostViews(postId: ${id}) { views { timestamp } } }`)).toEqual({
    views: [{ timestamp: created + 20 }, { timestamp: created + 10 }],
  });
});
