import type { Context } from '../context';
import { publishedComments } from '../posts/comments';
import { formValuesFor } from '../posts/formValues';
import { isMaterialDone } from '../posts/material';
import { prerequisitesOf } from '../posts/prerequisites';
import { typeOf, typeSpecificProps } from '../posts/status';
import type { Store } from '../store';
import { appIdOf } from '../store/organisation';
import { isRead, type Post } from '../store/posts';
import type { Resolvers } from './types';

/** Recurring events aren't stored yet, so every event is a single one. */
const SINGLE = { isRecurring: false, isLeading: false, isSplit: false, isProcessing: false };

const commentsOn = (store: Store, { id }: Post) =>
  publishedComments(store, id).filter(({ deleted }) => !deleted);

/** Post fields, resolved for the member who sent the query or holds the subscription. */
export const postRecord: Resolvers = {
  Post: {
    appId: (_: Post, __: object, { store }: Context) => appIdOf(store),
    room: ({ roomId }: Post, _: object, { store }: Context) => store.rooms.get(roomId ?? 0),
    folder: ({ folderId }: Post, _: object, { store }: Context) => store.folders.get(folderId ?? 0),
    content: (post: Post) => post,
    form: ({ formId }: Post, _: object, { store }: Context) => store.forms.get(formId),
    type: (post: Post, _: object, { store }: Context) => typeOf(store, post),
    user: ({ authorId }: Post, _: object, { store }: Context) => store.members.get(authorId),
    draft: ({ status }: Post) => status === 'draft',
    scheduledDraft: ({ status }: Post) => status === 'scheduled',
    lastCommentTimestamp: (post: Post, _: object, { store }: Context) =>
      Math.max(
        post.createdTimestamp,
        ...commentsOn(store, post).map(({ createdTimestamp }) => createdTimestamp),
      ),
    totalComments: (post: Post, _: object, { store }: Context) => commentsOn(store, post).length,
    totalLikes: ({ id }: Post, _: object, { store }: Context) => store.likes.count(id),
    shareable: ({ roomId, status }: Post, _: object, { store }: Context) =>
      status === 'published' && store.rooms.get(roomId ?? 0)?.isPrivate === false,
    shareUrl: ({ id, roomId }: Post, _: object, { store }: Context) =>
      roomId === null ? null : `${store.url}/rooms/${roomId}/posts/${id}`,
    isPrivate: ({ roomId }: Post) => roomId === null,
    privatePostRecipients: ({ recipientIds }: Post, _: object, { store }: Context) =>
      store.members.pick(recipientIds),
    recurring: () => SINGLE,
    likedByMe: ({ id }: Post, _: object, { store, member }: Context) =>
      store.likes.has(id, member.id),
    subscribed: ({ id }: Post, _: object, { store, member }: Context) =>
      store.followers.has(id, member.id),
    bookmarked: ({ id }: Post, _: object, { store, member }: Context) =>
      store.bookmarks.has(id, member.id),
    read: (post: Post, _: object, { store, member }: Context) => isRead(store, post, member),
    requirementsMet: (post: Post, _: object, { store, member }: Context) =>
      isMaterialDone(store, post, member),
    prerequisitesCompleted: (post: Post, _: object, { store, member }: Context) =>
      prerequisitesOf(store, post, member).every(({ completed }) => completed),
    typeSpecificProps: (post: Post, _: object, { store, member }: Context) =>
      typeSpecificProps(store, post, member),
  },

  PostContent: {
    form: (post: Post, _: object, { store, member }: Context) => formValuesFor(store, post, member),
    coverUrl: ({ coverAttachmentId }: Post, _: object, { store }: Context) =>
      store.attachments.get(coverAttachmentId ?? 0)?.thumbnailUrl,
    attachments: ({ attachmentIds }: Post, _: object, { store }: Context) =>
      store.attachments.pick(attachmentIds),
  },
};
