import type { Context } from '../context';
import { found } from '../guards';
import { countsOf } from '../inbox/counts';
import { notify, reasonFor } from '../inbox/notify';
import { type PageRequest, pageOf } from '../paging';
import { editablePost, readerIds } from '../posts/publishPost';
import { answerOf } from '../posts/status';
import { unreadsOf } from '../posts/views';
import { entriesOf, type InboxEntry } from '../store/inbox';
import type { Member } from '../store/members';
import type { Post } from '../store/posts';
import { live, type Resolvers } from './types';

interface NotificationListInput extends PageRequest {
  filters?: { showUnread?: boolean | null } | null;
}

interface ForMember {
  userId: number;
}

/** Members only receive their own events, whatever user id they subscribe with. */
const own = live<ForMember, object>(({ userId }, _, { member }) => userId === member.id);

const postOf = ({ id }: InboxEntry, { store }: Context) => found(store.posts.get(id), 'Post');

/** Notifies the selected readers of a post again. Requires permission to edit the post. */
function remind(
  context: Context,
  postId: number,
  choose: (post: Post, readers: Member[]) => Member[],
): boolean {
  const post = editablePost(context, postId);
  const chosen = choose(post, context.store.members.pick(readerIds(context, post)));
  notify(context, post, new Map(chosen.map(({ id }) => [id, 'targeted'])));
  return true;
}

export const notifications: Resolvers = {
  Query: {
    getAllMyUnreadNotifications: (_: unknown, __: object, { store, member }: Context) =>
      countsOf(store, member),
    // One change can affect many rooms, so always return all counts.
    getCountForRoom: (_: unknown, __: object, { store, member }: Context) =>
      countsOf(store, member),

    getNotificationList: (
      _: unknown,
      { input }: { input: NotificationListInput },
      { store, member }: Context,
    ) => {
      const entries = entriesOf(store, member.id);
      const { filters, cursor: last } = input;
      // Keep the cursor's entry even if it has been read since, so paging can continue from it.
      const shown = filters?.showUnread
        ? entries.filter(({ id, read }) => !read || id === last?.lastId)
        : entries;
      const { rows, cursor } = pageOf(shown, input);
      return { notificationList: rows, cursor, hasUnread: entries.some(({ read }) => !read) };
    },
  },

  Notification: {
    title: (entry: InboxEntry, _: object, context: Context) => postOf(entry, context).title,
    room: (entry: InboxEntry, _: object, context: Context) =>
      context.store.rooms.get(postOf(entry, context).roomId ?? 0),
    folder: (entry: InboxEntry, _: object, context: Context) =>
      context.store.folders.get(postOf(entry, context).folderId ?? 0),
    user: ({ actorId }: InboxEntry, _: object, { store }: Context) => store.members.get(actorId),
    type: ({ kind }: InboxEntry) => kind,
    thumbnailUrl: (entry: InboxEntry, _: object, context: Context) =>
      context.store.attachments.get(postOf(entry, context).coverAttachmentId ?? 0)?.thumbnailUrl,
    reason: ({ kind }: InboxEntry, _: object, { member }: Context) => reasonFor(member, kind),
  },

  Mutation: {
    renotifyPostUsers: (
      _: unknown,
      { postId, commentId }: { postId: number; commentId?: number | null },
      context: Context,
    ) =>
      remind(context, postId, (post) => {
        const comment = commentId
          ? found(context.store.comments.get(commentId), 'Comment')
          : undefined;
        return unreadsOf(context.store, post, comment).unreads;
      }),

    renotifyPostUsersWhoHaventResponded: (
      _: unknown,
      { postId }: { postId: number },
      context: Context,
    ) =>
      remind(context, postId, (post, readers) =>
        readers.filter(({ id }) => !context.store.answers.get(post.id)?.has(id)),
      ),

    renotifyViewerInputUsers: (
      _: unknown,
      { postId, viewerInputValue }: { postId: number; viewerInputValue: string },
      context: Context,
    ) =>
      remind(context, postId, (post, readers) =>
        readers.filter(
          (reader) => String(answerOf(context.store, post, reader)) === viewerInputValue,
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
