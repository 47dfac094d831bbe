import type { Actor } from '../context';
import { phrasesFor } from '../phrases';
import { escapeHTML } from '../plainText';
import type { Store } from '../store';
import { type Channels, choicesOf, type TOPICS } from '../store/choices';
import type { NotificationKind } from '../store/inbox';
import { type Member, notifiableEmail } from '../store/members';
import { appIdOf } from '../store/organisation';

/** Being added to a room is delivered, but has no inbox entry. */
type NoticeKind = NotificationKind | 'added_to_room';

interface Notice {
  kind: NoticeKind;
  /** Plain text. */
  body: string;
  route: string;
}

/** The row of the notification settings that governs each kind; null if only the global ones do. */
const TOPIC_OF: Record<NoticeKind, (typeof TOPICS)[number] | null> = {
  added_to_room: 'added_to_room',
  chat: 'chat',
  following_post: 'subscribed_posts',
  following_user: 'subscribed_members',
  like: 'likes',
  mentioned: 'mentions',
  private_message: null,
  replied_to_comment: 'subscribed_posts',
  replied_to_post: 'subscribed_posts',
  subscribed_folder: 'subscribed_rooms_folders',
  subscribed_loop: 'subscribed_rooms_folders',
  subscribed_search: 'subscribed_search',
  targeted: null,
  task_assigned: 'task_assigned',
};

/** The text that explains why a member is notified, in their language. */
export const reasonFor = (store: Store, { language }: Member, kind: NoticeKind): string =>
  phrasesFor(store, language)[`notification_${kind}`];

/** Sends a notice by push and by email, as far as the reader's notification settings allow. */
export function deliver(actor: Actor, reader: Member, { kind, body, route }: Notice): void {
  const { store, member, publish } = actor;
  if (reader.disabled) return;
  const { notified, topics } = choicesOf(store, reader.id);
  const topic = TOPIC_OF[kind];
  const wants = (channel: keyof Channels) =>
    notified[channel] && (!topic || topics[topic]?.[channel]);
  const title = `${member.displayName}: ${reasonFor(store, reader, kind)}`;

  if (wants('push')) {
    const appId = appIdOf(store);
    const iconUrl = member.avatarSrc;
    const html = escapeHTML(body);
    publish('notifyUser', { appId, userId: reader.id, title, body: html, iconUrl, route });
  }
  const email = notifiableEmail(store, reader);
  if (email && wants('email')) {
    store.mails.push({ to: email.address, subject: title, values: { body, route } });
  }
}
