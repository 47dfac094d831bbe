/*
 * Serves comments on posts: pages, likes, views, drafts and publishing. Operations on likes and
 * views first pass the id through `visibleComment`, which is given the caller's context, and go on
 * with the comment it returns. Drafts and publishing hand their content to the post functions, and
 * the field resolvers work out counts and people from the ids in a comment.
 */
import type { Context } from '../context';
import type { UpdateCommentInput } from '../generated/resolvers';
import { failure, found } from '../guards';
import {
  commentPage,
  createCommentDraft,
  deleteComment,
  publishComment,
  publishedComments,
  requireUndeleted,
  saveCommentDraft,
  visibleComment,
} from '../posts/comments';
import { commentChangesIn } from '../posts/contentInput';
import { unreadsOf, viewsOf } from '../posts/views';
import type { Comment } from '../store/comments';
import { appIdOf } from '../store/organisation';
import { NOTIFY_POLICIES } from '../store/posts';
import type { Resolvers } from './types';

/**
 * Returns a function because the stored comment is not known yet: `saveCommentDraft` and
 * `publishComment` receive it and can supply the comment, whose current attachment ids are needed
 * to work out the changes.
 */
const contentOf =
  (context: Context, { content }: UpdateCommentInput) =>
  (comment: Comment) =>
    commentChangesIn(context, comment.attachmentIds, content);

export const comments: Resolvers = {
  Query: {
    getPostCommentsPaginated: (_, { input }, context) => commentPage(context, input),
    getCommentLikes: (_, { commentId }, context) => {
      const { comment } = visibleComment(context, commentId);
      const likes = context.store.commentLikes.of(comment.id);
      // Each like is an entry that starts with the member's id, which is all that is needed to
      // pick the members.
      return context.store.members.pick(likes.map(([memberId]) => memberId));
    },
    getCommentViews: (_, { commentId }, context) => {
      const { comment, post } = visibleComment(context, commentId);
      return viewsOf(context, post, comment);
    },
    getCommentUnreads: (_, { commentId }, context) => {
      const { comment, post } = visibleComment(context, commentId);
      return unreadsOf(context.store, post, comment);
    },
  },

  Mutation: {
    // A new comment has no attachments to compare with, hence the empty list, and a parent of 0
    // means that it answers no other comment.
    createPostCommentDraft: (_, { input: { postId, parentId, content } }, context) =>
      createCommentDraft(context, {
        postId,
        parentId: parentId ?? 0,
        ...commentChangesIn(context, [], content),
      }),
    savePostCommentDraft: (_, { input }, context) => {
      // Null means no parent and becomes 0, while a missing value stays undefined, so that
      // `saveCommentDraft` can tell the two apart.
      const parentId = input.parentId === null ? 0 : input.parentId;
      return saveCommentDraft(context, input.commentId, contentOf(context, input), parentId);
    },
    publishPostComment: (_, { input }, context) => {
      // A missing policy counts as "standard". An unknown one is refused before anything is
      // published.
      const policy = NOTIFY_POLICIES.find((known) => known === (input.notifyPolicy ?? 'standard'));
      if (!policy)
        throw failure(`There is no notify policy ${input.notifyPolicy}`, 'BAD_USER_INPUT');
      return publishComment(context, input.commentId, contentOf(context, input), policy);
    },
    deletePostComment: (_, { commentId }, context) => deleteComment(context, commentId),
    likeComment: (_, { commentId }, context) => {
      const { comment } = visibleComment(context, commentId);
      // A deleted comment takes no new likes, but `unlikeComment` has no such check, so an earlier
      // like can still be withdrawn.
      requireUndeleted(comment);
      context.store.commentLikes.set(comment.id, context.member.id);
      return comment;
    },
    unlikeComment: (_, { commentId }, context) => {
      const { comment } = visibleComment(context, commentId);
      context.store.commentLikes.clear(comment.id, context.member.id);
      return comment;
    },
  },

  PostComment: {
    appId: (_, __, { store }) => appIdOf(store),
    // The comment is its own content, so the `PostCommentContent` resolvers receive the whole
    // comment and can read its attachment ids.
    content: (comment) => comment,
    totalLikes: ({ id }, _, { store }) => store.commentLikes.count(id),
    likedByMe: ({ id }, _, { store, member }) => store.commentLikes.has(id, member.id),
    user: ({ authorId }, _, { store }) => found(store.members.get(authorId), 'Author'),
    // Counts direct replies among the published comments returned for this member. A reply to a
    // reply has another parent and is not counted.
    subCommentCount: ({ id, postId }, _, { store, member }) =>
      publishedComments(store, postId, member).filter(({ parentId }) => parentId === id).length,
  },

  PostCommentContent: {
    attachments: ({ attachmentIds }, _, { store }) => store.attachments.pick(attachmentIds),
    mentions: () => [],
  },
};
