import { secondsNow } from '../clock';
import type { Store } from '../store';
import type { Member } from '../store/members';
import type { Newsletter, NewsletterJob } from '../store/newsletters';
import { isRoomMember } from '../store/rooms';
import { digestFor, postsToSend } from './digest';
import { nextSending } from './nextSending';

/** In seconds. */
const SENDING_TIME = 3;

/** Plans the next sending in place of the one planned before. Inactive newsletters have none. */
export function schedule(store: Store, newsletter: Newsletter, now = secondsNow()): void {
  const { id: newsletterId, status, settings, subjectText, roomIds } = newsletter;
  for (const job of store.newsletterJobs.all()) {
    if (job.newsletterId !== newsletterId || job.status !== 'scheduled') continue;
    store.newsletterJobs.remove(job.id);
  }
  if (status !== 'active') return;
  store.newsletterJobs.add({
    newsletterId,
    roomIds,
    status: 'scheduled',
    scheduledAt: nextSending(settings, now),
    updatedAt: now,
    emails: [],
    htmlBody: null,
    subjectText,
  });
}

/** Starts the sendings that are due, and ends those that have run long enough. */
export function sendNewsletters(store: Store, now: number): void {
  for (const job of store.newsletterJobs.filter(({ status }) => status !== 'done')) {
    const newsletter = store.newsletters.get(job.newsletterId);
    if (!newsletter) continue;
    if (job.status === 'scheduled' && job.scheduledAt <= now) {
      Object.assign(job, { status: 'running', updatedAt: now });
      schedule(store, newsletter, now);
    } else if (job.status === 'running' && job.updatedAt + SENDING_TIME <= now) {
      send(store, newsletter, job, now);
    }
  }
}

export const addressOf = ({ emails }: Member) =>
  emails.find(({ primary, valid }) => primary && valid)?.address;

/**
 * Mails each member of the rooms the new posts that they may read. Those who get the same mail
 * share a job; a sending without any new post leaves none.
 */
function send(store: Store, newsletter: Newsletter, { id, ...job }: NewsletterJob, now: number) {
  const { subjectText, roomIds } = newsletter;
  const rooms = store.rooms.pick(roomIds);
  const posts = postsToSend(store, newsletter);
  const recipients = new Map<string, string[]>();
  for (const member of store.members.filter(({ disabled }) => !disabled)) {
    const to = addressOf(member);
    if (!to || !rooms.some((room) => isRoomMember(room, member))) continue;
    const { isEmpty, ...mail } = digestFor(store, newsletter, posts, member);
    if (isEmpty) continue;
    store.mails.push({ to, subject: subjectText, values: {}, ...mail });
    recipients.set(mail.html, [...(recipients.get(mail.html) ?? []), to]);
  }
  store.newsletterJobs.remove(id);
  for (const [htmlBody, emails] of recipients) {
    const sent = { status: 'done', updatedAt: now, subjectText, roomIds } as const;
    store.newsletterJobs.add({ ...job, ...sent, htmlBody, emails });
  }
  newsletter.sentUpTo = store.publishedPosts;
}
