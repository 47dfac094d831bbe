import { GraphQLError } from 'graphql';
import type { Actor } from '../context';
import type { Engine } from '../engine';
import { badInput } from '../guards';
import type { Post } from '../store/posts';
import { finishValues } from './formValues';
import { authorOf, editablePost, publishPost, releaseFiles } from './publishPost';

export function schedulePost(actor: Actor, draft: Post, scheduledTime: number): void {
  const { store, member, publish } = actor;
  if (draft.status === 'draft') finishValues(store, draft, member);
  draft.status = 'scheduled';
  draft.scheduledTime = scheduledTime;
  releaseFiles(store, draft);
  publish('postPublished', draft);
}

export function cancelSchedule(actor: Actor, id: number): Post {
  const post = editablePost(actor, id);
  if (post.status !== 'scheduled') throw badInput('This post is not scheduled');
  post.status = 'draft';
  post.scheduledTime = null;
  actor.publish('postPublished', post);
  return post;
}

export function publishDuePosts({ store, events }: Engine, now: number): void {
  const dueAt = ({ scheduledTime }: Post) => scheduledTime ?? 0;
  const due = store.posts
    .filter((post) => post.status === 'scheduled' && !post.deleted && dueAt(post) <= now)
    .sort((a, b) => dueAt(a) - dueAt(b));
  for (const post of due) {
    const author = { store, member: authorOf(store, post), publish: events.publish.bind(events) };
    try {
      publishPost(author, post.id);
    } catch (error) {
      if (!(error instanceof GraphQLError)) throw error;
      // The author may no longer post in the room. Their text goes back to the drafts.
      cancelSchedule(author, post.id);
    }
  }
}
