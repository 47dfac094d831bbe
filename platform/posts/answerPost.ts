/*
 * Stores members' answers to the question of a post, once they are known to be offered and
 * allowed. A member's own answer has to pass the full list of refusals, while one given by an
 * editor is checked for the offer and the seats only. Both ways end in the same save, which keeps
 * one answer per member and post and publishes the post.
 */
import { secondsNow } from '../clock';
import type { Actor } from '../context';
import { forbidden, found } from '../guards';
import type { Refusal } from '../phrases/refusals';
import type { FormField } from '../store/forms';
import type { Member } from '../store/members';
import { maySeePost, type Post } from '../store/posts';
import { isMaterialDone } from './material';
import { namedIn } from './namedIn';
import { prerequisitesOf } from './prerequisites';
import { visiblePost } from './readPosts';
import { questionOf, respondentsOf } from './responses';
import { occurrencesAfter } from './series';
import { ATTENDING, answerOf, attendeesOf, isOverEverywhere, timesOf } from './status';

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
  const { store, member } = actor;
  const post = visiblePost(actor, postId);
  const fields = store.forms.get(post.formId)?.fields ?? [];
  const field = found(
    fields.find(({ id, type }) => id === fieldId && type === 'viewer_input'),
    'Question',
  );
  // A refusal here fails the call before anything is saved. A later occurrence that refuses the
  // same answer, or that the member may not see, is skipped without an error.
  const reason = rejectionReason(actor, post, field, answer);
  if (reason) throw forbidden(reason);

  const later = (isForAll ? occurrencesAfter(store, post) : []).filter(
    (other) => maySeePost(store, other, member) && !rejectionReason(actor, other, field, answer),
  );
  for (const answered of [post, ...later]) {
    saveAnswer(actor, answered, member, answer);
  }
  return post;
}

/** An editor answers for a member. Deadlines and requirements don't apply, the capacity does. */
export function answerFor(actor: Actor, post: Post, userId: number, answer: unknown): void {
  const { store } = actor;
  const field = found(questionOf(store, post), 'Question');
  const member = found(
    respondentsOf(actor, post).find(({ id }) => id === userId),
    'Member',
  );
  if (!offers(field, answer)) throw forbidden('No such answer');
  // The seat check looks at the actor's own answer, so the member takes the editor's place.
  // Otherwise someone already attending could be refused at a full event.
  if (answer === ATTENDING && isFull({ ...actor, member }, post, field)) {
    throw forbidden('No seats are left');
  }
  // The save keeps the check-in when the answer is "Attending", so an editor's answer resets it
  // here in either case.
  store.checkIns.clear(post.id, userId);
  saveAnswer(actor, post, member, answer);
}

function saveAnswer({ store, publish }: Actor, post: Post, { id }: Member, answer: unknown): void {
  const answers = store.answers.get(post.id) ?? new Map<number, unknown>();
  store.answers.set(post.id, answers.set(id, answer));
  if (answer !== ATTENDING) store.checkIns.clear(post.id, id);
  publish('postPublished', post);
}

/**
 * A field without a list of values offers nothing. The comparison is strict, so "1" doesn't match
 * 1.
 */
const offers = ({ options: { values } }: FormField, answer: unknown) =>
  Array.isArray(values) && values.includes(answer);

/** Smaller lockout values are seconds before the start, larger ones are timestamps. */
const FIRST_TIMESTAMP = 1e9;

/**
 * The lockout fields close cancelling and the attendanceLockout fields close signing up. A time
 * counts only while its flag is set.
 */
interface Lockouts {
  start_datetime?: number;
  lockout?: boolean;
  lockout_datetime?: number | null;
  attendanceLockout?: boolean;
  attendanceLockout_datetime?: number | null;
}

/** Whether the deadline for signing up, or for cancelling, rules this answer out. */
function isLocked({ store, member }: Actor, post: Post, answer: unknown): boolean {
  const event: Lockouts = timesOf(post) ?? {};
  // With a start at 2000000000, a value of 3600 puts the deadline at 1999996400.
  const hasPassed = (value: number) =>
    (value < FIRST_TIMESTAMP ? Number(event.start_datetime) - value : value) <= secondsNow();
  if (answer === ATTENDING) {
    return !!event.attendanceLockout && hasPassed(Number(event.attendanceLockout_datetime ?? 0));
  }
  // Only someone who is attending can cancel, so others may decline after this deadline.
  const isCancelling = answerOf(store, post, member) === ATTENDING;
  return isCancelling && !!event.lockout && hasPassed(Number(event.lockout_datetime));
}

/**
 * Returns the first rule that the answer breaks, or undefined if it is accepted. The order decides
 * which reason the member reads.
 */
function rejectionReason(
  actor: Actor,
  post: Post,
  field: FormField,
  answer: unknown,
): Refusal | undefined {
  const { store, member } = actor;
  if (!offers(field, answer)) return 'No such answer';
  const { onlyEditable } = field.options;
  if (onlyEditable && !namedIn(store, post, String(onlyEditable)).includes(member)) {
    return 'Only the members named in the post may answer';
  }
  if (isLocked(actor, post, answer)) return 'The deadline for this answer has passed';
  if (post.status !== 'published' || isOverEverywhere(post))
    return 'It is too early or too late to answer';
  if (prerequisitesOf(store, post, member).some(({ completed }) => !completed)) {
    return 'Other posts have to be completed first';
  }
  if (!isMaterialDone(store, post, member)) return 'Required material is still to be seen';
  return isFull(actor, post, field) && answer === ATTENDING ? 'No seats are left' : undefined;
}

/** An event is never full for a member who is already attending. */
function isFull(actor: Actor, post: Post, { name }: FormField): boolean {
  // Without a numeric limit the seats are unlimited. With a limit of 1, one attendee makes the
  // event full for everybody else.
  const { max_responses: seats } = (post.form[name]?.value ?? {}) as { max_responses?: unknown };
  const hasSeat = answerOf(actor.store, post, actor.member) === ATTENDING;
  return typeof seats === 'number' && !hasSeat && attendeesOf(actor.store, post) >= seats;
}
