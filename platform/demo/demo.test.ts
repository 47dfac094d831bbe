/*
 * Checks the seeded demo for consistency: everyone involved in a published post must be allowed to
 * see it.
 */
import { expect, test } from 'vitest';
import { inProcess } from '../inProcess';
import { maySeePost } from '../store/posts';

test('members only post, work and are mentioned in rooms they belong to', () => {
  const { store } = inProcess();
  const strangers = store.posts.all().flatMap((post) => {
    // Pulls the ids out of the field's text, so "12,15" gives 12 and 15; a post without assignees
    // gives none.
    const assigned =
      String((post.form.assigned_to ?? post.form.assignees)?.value ?? '').match(/\d+/g) ?? [];
    const commenting = store.comments.filter(({ postId }) => postId === post.id);
    const involved = [
      post.authorId,
      ...post.mentions.map(({ user_id }) => user_id),
      ...assigned.map(Number),
      ...commenting.map(({ authorId }) => authorId),
    ];
    return store.members
      .pick(involved)
      .filter((member) => post.status === 'published' && !maySeePost(store, post, member))
      .map(({ username }) => `${username}: ${post.title}`);
  });
  expect(strangers).toEqual([]);
});
