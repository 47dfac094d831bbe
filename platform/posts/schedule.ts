import { GraphQLError } from 'graphql';
import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { advanceJobs } from '../directory/jobs';
import type { Engine } from '../engine';
import { followRules } from '../groups/attributeRules';
import { failure } from '../guards';
import { followProfiles } from '../members/attributeBadges';
import { advanceMiniApps } from '../miniApps/cloud';
import { sendNewsletters } from '../newsletters/sendNewsletters';
import { autoArchive } from '../rooms/autoArchive';
import type { Post } from '../store/posts';
import { finishProcessing } from '../videos/processing';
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
  if (post.status !== 'scheduled') throw failure('This post is not scheduled', 'BAD_USER_INPUT');
  post.status = 'draft';
  post.scheduledTime = null;
  actor.publish('postPublished', post);
  return post;
}

const TICK_MS = 1000;

/**
 * Publishes scheduled posts, processes videos, archives idle posts, runs sync jobs, sends
 * newsletters, deploys mini apps and updates attribute groups when due.
 */
export class Scheduler {
  private secondsAhead = 0;

  constructor(private readonly engine: Engine) {}

  /** Checks every second until the returned function is called. */
  start(): () => void {
    const timer = setInterval(() => this.tick(), TICK_MS).unref();
    return () => clearInterval(timer);
  }

  /** Moves this scheduler's clock forward, for tests. */
  advance(seconds: number): void {
    this.secondsAhead += seconds;
    this.tick();
  }

  reset(): void {
    this.secondsAhead = 0;
  }

  private tick(): void {
    const now = secondsNow() + this.secondsAhead;
    finishProcessing(this.engine, now);
    this.publishDue(now);
    autoArchive(this.engine, now);
    advanceJobs(this.engine, now);
    sendNewsletters(this.engine.store, now);
    advanceMiniApps(this.engine, now);
    followRules(this.engine);
    followProfiles(this.engine.store);
  }

  private publishDue(now: number): void {
    const { store, events } = this.engine;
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
}
