/*
 * Serves the inbox with its unread counts and lets authorised members send reminders about a post.
 * Inbox entries hold ids, and the field resolvers look up the post, chat message, room or folder
 * when they are asked for, so they have to cope with targets that are gone. The reminders differ
 * in whom they choose and in who may send them, but share one last step that drops readers who may
 * not see the post.
 */
import { previewOf } from '../chat/announceMessage';
import type { Context } from '../context';
import { foundMember, notFound, requireAdministrator } from '../guards';
import { countsOf } from '../inbox/counts';
import { reasonFor } from '../inbox/deliver';
import { notify } from '../inbox/notify';
import { pageOf } from '../paging';
import { visibleComment } from '../posts/comments';
import { editablePost } from '../posts/publishPost';
import { visiblePost } from '../posts/readPosts';
import { respondentsOf, standingAnswerOf } from '../posts/responses';
import { unreadsOf } from '../posts/views';
import { entriesOf, type InboxEntry } from '../store/inbox';
import type { Member } from '../store/members';
import { maySeePost, type Post } from '../store/posts';
import { live, type Resolvers } from './types';

interface ForMember {
  userId: number;
}

/** Members only receive their own events, whatever user id they subscribe with. */
const own = live<ForMember, object>(({ userId }, _, { member }) => userId === member.id);

const postOf = ({ id }: InboxEntry, { store }: Context) => store.posts.get(id);

/**
 * Entries about posts have no message id. They look up 0 instead, which relies on no message
 * having that id.
 */
const messageOf = ({ messageId }: InboxEntry, { store }: Context) =>
  store.chatMessages.get(messageId ?? 0);

/** Notifies readers of a post again. */
function remind(context: Context, post: Post, readers: Member[]): boolean {
  // A reminder shows the title, and not every assignee may see the post.
  const allowed = readers.filter((reader) => maySeePost(context.store, post, reader));
  // The map goes from member id to reason. If readers 3 and 5 are chosen and 5 may not see the
  // post, it holds just 3 with 'targeted'.
  notify(context, post, new Map(allowed.map(({ id }) => [id, 'targeted'])));
  return true;
}

/**
 * The readers are chosen by a callback, so that the right to edit is checked before anything about
 * the respondents is read.
 */
function remindAsEditor(context: Context, postId: number, choose: (post: Post) => Member[]) {
  const post = editablePost(context, postId);
  return remind(context, post, choose(post));
}

export const notifications: Resolvers = {
  Query: {
    getAllMyUnreadNotifications: (_, __, { store, member }) => countsOf(store, member),
    // One change can affect many rooms, so always return all counts.
    getCountForRoom: (_, __, { store, member }) => countsOf(store, member),

    getNotificationList: (_, { input }, { store, member }) => {
      const entries = entriesOf(store, member.id);
      const { filters, cursor: last } = input;
      // Keep the cursor's entry even if it has been read since, so paging can continue from it.
      const shown = filters?.showUnread
        ? entries.filter(({ id, read }) => !read || id === last?.lastId)
        : entries;
      const { rows, cursor } = pageOf(shown, input);
      // Looks at all entries instead of the current page, so it stays true when the unread ones
      // are further down.
      return { notificationList: rows, cursor, hasUnread: entries.some(({ read }) => !read) };
    },
  },

  Notification: {
    // A post that is gone gives an empty title instead of an error that would spoil the list.
    title: (entry, _, context) => postOf(entry, context)?.title ?? '',
    message: (entry, _, context) => {
      const message = messageOf(entry, context);
      return message && previewOf(message);
    },
    // The chat message takes precedence over the post. A post without a room has a null room id,
    // which becomes 0 like a missing target.
    room: (entry, _, context) =>
      context.store.rooms.get((messageOf(entry, context) ?? postOf(entry, context))?.roomId ?? 0),
    folder: (entry, _, context) => context.store.folders.get(postOf(entry, context)?.folderId ?? 0),
    user: ({ actorId }, _, { store }) => foundMember(store, actorId),
    type: ({ kind }) => kind,
    thumbnailUrl: (entry, _, context) =>
      context.store.attachments.get(postOf(entry, context)?.coverAttachmentId ?? 0)?.thumbnailUrl,
    reason: ({ kind }, _, { store, member }) => reasonFor(store, member, kind),
  },

  Mutation: {
    // Independent of the right to edit, which a plugin can take away from administrators.
    renotifyPostUsers: (_, { postId, commentId }, context) => {
      const { store, member } = context;
      const post = visiblePost(context, postId);
      const room = post.roomId === null ? undefined : store.rooms.get(post.roomId);
      // Owners of the post's room may remind its readers. A post outside any room has no owners,
      // so it always takes an administrator.
      if (!room?.ownerIds.has(member.id)) requireAdministrator(context);
      const comment = commentId ? visibleComment(context, commentId).comment : undefined;
      // The comment is looked up by its own id, so it could belong to another post. Its unread
      // readers would then be reminded of the wrong one.
      if (comment && comment.postId !== post.id) throw notFound('Comment');
      // With a comment, the unread readers are worked out for that comment, but the reminder
      // itself is still about the post.
      return remind(context, post, unreadsOf(store, post, comment).unreads);
    },

    // Keeps the respondents without a stored answer. If the post has no answers at all, the lookup
    // gives undefined and all respondents are kept.
    renotifyPostUsersWhoHaventResponded: (_, { postId }, context) =>
      remindAsEditor(context, postId, (post) =>
        respondentsOf(context, post).filter(
          ({ id }) => !context.store.answers.get(post.id)?.has(id),
        ),
      ),

    // Answers are compared as text, because the wanted value arrives as a string: a stored 4
    // matches '4', and true matches 'true'.
    renotifyViewerInputUsers: (_, { postId, viewerInputValue }, context) =>
      remindAsEditor(context, postId, (post) =>
        respondentsOf(context, post).filter(
          (reader) => String(standingAnswerOf(context.store, post, reader)) === viewerInputValue,
        ),
      ),
  },

  Subscription: {
    unreadPostCountUpdate: own,
    notificationListHasNewPost: own,
    notificationListHasBeenRead: own,
    notifyUser: own,
  },
};
