/*
 * Resolves the fields of a post and of its content from the stored record. Some come straight from
 * the record, others are looked up in the store, and those that depend on the reader use the
 * member in the context, so one post can resolve differently for two members. What `content`
 * returns is the parent of the content fields, so a deleted post is blanked before they are
 * resolved.
 */
import { found } from '../guards';
import { lastActivityOf, totalComments } from '../posts/comments';
import { formValuesFor } from '../posts/formValues';
import { isMaterialDone } from '../posts/material';
import { likersOf } from '../posts/participants';
import { prerequisitesOf } from '../posts/prerequisites';
import { typeOf, typeSpecificProps } from '../posts/status';
import type { Member } from '../store/members';
import { appIdOf } from '../store/organisation';
import { hasCommentsOff, isRead, type Post } from '../store/posts';
import type { Resolvers } from './types';

/**
 * Spread over a post, these values blank its content while its id, author and status stay. A new
 * content field must be added here too, or other members would still get it after deletion.
 */
const ERASED = {
  title: '',
  form: {},
  coverAttachmentId: null,
  attachmentIds: [],
  tags: [],
  mentions: [],
};

/** Only its author still gets the content of a deleted post. */
const contentFor = (post: Post, { id }: Member): Post =>
  post.deleted && post.authorId !== id ? { ...post, ...ERASED } : post;

/** Post fields, resolved for the member who sent the query or holds the subscription. */
export const postRecord: Resolvers = {
  Post: {
    appId: (_, __, { store }) => appIdOf(store),
    // A post without a room looks up id 0, which relies on no room having that id. The folder
    // below works the same way.
    room: ({ roomId }, _, { store }) => store.rooms.get(roomId ?? 0),
    folder: ({ folderId }, _, { store }) => store.folders.get(folderId ?? 0),
    content: (post, _, { member }) => contentFor(post, member),
    // A missing form is an error, as is a missing author below, whereas room and folder may
    // resolve to nothing.
    form: ({ formId }, _, { store }) => found(store.forms.get(formId), 'Form'),
    type: (post, _, { store }) => typeOf(store, post),
    user: ({ authorId }, _, { store }) => found(store.members.get(authorId), 'Author'),
    draft: ({ status }) => status === 'draft',
    scheduledDraft: ({ status }) => status === 'scheduled',
    lastCommentTimestamp: (post, _, { store }) => lastActivityOf(store, post),
    totalComments: (post, _, { store, member }) => totalComments(store, post, member),
    prohibitComments: (post, _, { store }) => hasCommentsOff(store, post),
    // For a post with former rooms, the total is the length of the list of likers this member
    // gets, so it agrees with `getPostLikes`. Otherwise counting the marks is enough.
    totalLikes: (post, _, { store, member }) =>
      post.formerRoomIds.size ? likersOf(store, post, member).length : store.likes.count(post.id),
    // Comparing with `false` also turns down a post without a room, where the lookup gives
    // undefined.
    shareable: ({ roomId, status }, _, { store }) =>
      status === 'published' && store.rooms.get(roomId ?? 0)?.isPrivate === false,
    shareUrl: ({ id, roomId }, _, { store }) =>
      roomId === null ? null : `${store.url}/rooms/${roomId}/posts/${id}`,
    isPrivate: ({ roomId }) => roomId === null,
    privatePostRecipients: ({ recipientIds }, _, { store }) => store.members.pick(recipientIds),
    // `series` is null for a post that doesn't recur, so the flags then fall back to false.
    recurring: ({ series }) => ({
      isRecurring: series !== null,
      isLeading: series?.isLeading ?? false,
      isSplit: series?.isSplit ?? false,
      // A series is expanded within the request that publishes it.
      isProcessing: false,
    }),
    likedByMe: ({ id }, _, { store, member }) => store.likes.has(id, member.id),
    subscribed: ({ id }, _, { store, member }) => store.followers.has(id, member.id),
    bookmarked: ({ id }, _, { store, member }) => store.bookmarks.has(id, member.id),
    read: (post, _, { store, member }) => isRead(store, post, member),
    requirementsMet: (post, _, { store, member }) => isMaterialDone(store, post, member),
    // Also true for a post without prerequisites, since `every` holds for an empty list.
    prerequisitesCompleted: (post, _, { store, member }) =>
      prerequisitesOf(store, post, member).every(({ completed }) => completed),
    // Starts from the blanked post as well, so these props can't bring back deleted content for
    // anyone but the author.
    typeSpecificProps: (post, _, { store, member }) =>
      typeSpecificProps(store, contentFor(post, member), member),
  },

  PostContent: {
    form: (post, _, { store, member }) => formValuesFor(store, post, member),
    // Without a cover this is undefined, which GraphQL sends as null.
    coverUrl: ({ coverAttachmentId }, _, { store }) =>
      store.attachments.get(coverAttachmentId ?? 0)?.thumbnailUrl,
    attachments: ({ attachmentIds }, _, { store }) => store.attachments.pick(attachmentIds),
  },
};
