import type { Actor } from '../context';
import { failure, found } from '../guards';
import type { FormField } from '../store/forms';
import { maySeePost, type Post } from '../store/posts';
import { isMaterialDone } from './material';
import { prerequisitesOf } from './prerequisites';
import { visiblePost } from './readPosts';
import { occurrencesAfter } from './series';
import { ATTENDING, answerOf, attendeesOf, isOver } from './status';

/**
 * Saves the member's answer to a post's viewer input field.
 * With `isForAll`, it also answers the later occurrences that still accept it.
 */
export function answerPost(
  actor: Actor,
  postId: number,
  fieldId: number,
  answer: unknown,
  isForAll = false,
): Post {
  const { store, member, publish } = actor;
  const post = visiblePost(actor, postId);
  const fields = store.forms.get(post.formId)?.fields ?? [];
  const field = found(
    fields.find(({ id, type }) => id === fieldId && type === 'viewer_input'),
    'Question',
  );
  const reason = rejectionReason(actor, post, field, answer);
  if (reason) throw failure(reason, 'FORBIDDEN');

  const later = (isForAll ? occurrencesAfter(store, post) : []).filter(
    (other) => maySeePost(store, other, member) && !rejectionReason(actor, other, field, answer),
  );
  for (const answered of [post, ...later]) {
    const answers = store.answers.get(answered.id) ?? new Map<number, unknown>();
    store.answers.set(answered.id, answers.set(member.id, answer));
    publish('postPublished', answered);
  }
  return post;
}

function rejectionReason(
  actor: Actor,
  post: Post,
  field: FormField,
  answer: unknown,
): string | undefined {
  const { store, member } = actor;
  const offered = field.options.values;
  if (!Array.isArray(offered) || !offered.includes(answer)) return 'No such answer';
  if (post.status !== 'published' || isOver(post)) return 'It is too early or too late to answer';
  if (prerequisitesOf(store, post, member).some(({ completed }) => !completed)) {
    return 'Other posts have to be completed first';
  }
  if (!isMaterialDone(store, post, member)) return 'Required material is still to be seen';
  return isFull(actor, post, field) && answer === ATTENDING ? 'No seats are left' : undefined;
}

/** An event is never full for a member who is already attending. */
function isFull(actor: Actor, post: Post, { name }: FormField): boolean {
  const { max_responses: seats } = (post.form[name]?.value ?? {}) as { max_responses?: unknown };
  const hasSeat = answerOf(actor.store, post, actor.member) === ATTENDING;
  return typeof seats === 'number' && !hasSeat && attendeesOf(actor.store, post) >= seats;
}
