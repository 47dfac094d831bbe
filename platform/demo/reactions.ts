/*
 * Simulates how members would have met a published post since it was created. The reader loop
 * comes first because seedAnswers and seedComments draw their people from the views it stores. One
 * number source, next, is passed through all the steps, so adding or moving a draw shifts
 * everything after it. Comments nest by recursion, with the parent comment's time as the start for
 * its answers.
 */
import { HOUR, secondsNow } from '../clock';
import { readerIds } from '../posts/publishPost';
import type { Store } from '../store';
import type { Post } from '../store/posts';
import { addFile, addImage } from './attachments';
import { storedHTML } from './feed/markup';
import type { CommentSeed, PostSeed } from './feed/seed';
import { numbers } from './numbers';
import { idOf } from './rooms';

/** Seeds a post's reads, likes, answers and comments. */
export function seedReactions(store: Store, seed: PostSeed, post: Post, index: number): void {
  if (post.status !== 'published') return;
  const next = numbers(index + 1);
  const age = secondsNow() - post.createdTimestamp;
  store.followers.set(post.id, post.authorId, post.createdTimestamp);

  // The share of readers grows with the post's age: after 6 hours it is 6 / 12 = 0.5, after a day
  // 24 / 30 = 0.8, and it stays below 1.
  const readPart = age / (age + 6 * HOUR);
  const likePart = 0.08 + next() * 0.5;
  for (const memberId of readerIds({ store }, post)) {
    // All four numbers are drawn before the check below, so a skipped member uses up as many as
    // one who reads.
    const [reads, likes, keeps, when] = [next(), next(), next(), next()];
    if (memberId === post.authorId || reads > readPart) continue;
    // Reads fall within the first 30 hours, or within the post's age if that is shorter, which
    // keeps them out of the future.
    const at = post.createdTimestamp + Math.floor(when * Math.min(age, 30 * HOUR));
    store.views.set(post.id, memberId, at);
    if (likes < likePart) store.likes.set(post.id, memberId, at);
    if (keeps < 0.03) store.bookmarks.set(post.id, memberId, at);
  }
  seedAnswers(store, seed, post, next);
  seedComments(store, post, seed.comments ?? [], 0, next);
}

function seedAnswers(store: Store, { event, task }: PostSeed, post: Post, next: () => number) {
  const answers = new Map<number, unknown>();
  store.answers.set(post.id, answers);
  const type = store.forms.get(post.formId)?.type;
  for (const [memberId] of store.views.of(post.id)) {
    // Drawn for each viewer, whatever the form. For an event, 0.3 gives "Attending", 0.55 "Not
    // attending" and 0.7 no answer.
    const answer = next();
    if (event && answer < 0.6) answers.set(memberId, answer < 0.5 ? 'Attending' : 'Not attending');
    if ((type === 'policy' || type === 'training') && answer < 0.8) answers.set(memberId, 1);
  }
  // Named members are set after the viewers and need no view of their own. A name in both lists
  // ends as "Completed".
  for (const name of task?.busy ?? []) answers.set(idOf(name), 'In progress');
  for (const name of task?.done ?? []) answers.set(idOf(name), 'Completed');
}

/** Comments are minutes or hours apart, and never in the future. */
function seedComments(
  store: Store,
  post: Post,
  seeds: CommentSeed[],
  parentId: number,
  next: () => number,
): void {
  // At the top level parentId is 0, which matches no comment, so time runs from the post itself.
  const since = store.comments.get(parentId)?.createdTimestamp ?? post.createdTimestamp;
  // Two comments on a post of 12 hours would be 4 hours apart, so the limit of 3 applies. Dividing
  // by one more than their number leaves room before now.
  const gap = Math.min((secondsNow() - since) / (seeds.length + 1), 3 * HOUR);
  const readers = store.views.of(post.id);
  seeds.forEach(
    ({ by, text, images = [], files = [], edited, deleted = false, answers = [] }, index) => {
      // The offset stays between 0.2 and 0.9 of a gap, so siblings keep the order of their seeds.
      const createdTimestamp = Math.floor(since + gap * (index + 0.2 + next() * 0.7));
      const comment = store.comments.add({
        postId: post.id,
        parentId,
        authorId: idOf(by),
        body: text && storedHTML(text),
        attachmentIds: [
          ...images.map((image) => addImage(store, image)),
          ...files.map((file) => addFile(store, file)),
        ],
        createdTimestamp,
        editedTimestamp: edited ? createdTimestamp + 60 : null,
        draft: false,
        deleted,
      });
      for (const file of store.attachments.pick(comment.attachmentIds))
        file.ownerId = comment.authorId;
      store.followers.set(post.id, comment.authorId, createdTimestamp);
      for (const [memberId] of readers) {
        if (next() < 0.12) store.commentLikes.set(comment.id, memberId, createdTimestamp);
      }
      seedComments(store, post, answers, comment.id, next);
    },
  );
}
