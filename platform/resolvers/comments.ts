import type { Context } from '../context';
import { found } from '../guards';
import { type CommentPageInput, commentPage, publishedComments } from '../posts/comments';
import { visiblePost } from '../posts/readPosts';
import { unreadsOf, viewsOf } from '../posts/views';
import type { Comment } from '../store/comments';
import { appIdOf } from '../store/organisation';
import type { Resolvers } from './types';

interface CommentArgs {
  commentId: number;
}

function visibleComment(context: Context, { commentId }: CommentArgs) {
  const comment = found(context.store.comments.get(commentId), 'Comment');
  return { comment, post: visiblePost(context, comment.postId) };
}

export const comments: Resolvers = {
  Query: {
    getPostCommentsPaginated: (
      _: unknown,
      { input }: { input: CommentPageInput },
      context: Context,
    ) => commentPage(context, input),
    getCommentLikes: (_: unknown, args: CommentArgs, context: Context) => {
      const { comment } = visibleComment(context, args);
      const likes = context.store.commentLikes.of(comment.id);
      return context.store.members.pick(likes.map(([memberId]) => memberId));
    },
    getCommentViews: (_: unknown, args: CommentArgs, context: Context) => {
      const { comment, post } = visibleComment(context, args);
      return viewsOf(context.store, post, comment);
    },
    getCommentUnreads: (_: unknown, args: CommentArgs, context: Context) => {
      const { comment, post } = visibleComment(context, args);
      return unreadsOf(context.store, post, comment);
    },
  },

  PostComment: {
    appId: (_: Comment, __: object, { store }: Context) => appIdOf(store),
    content: (comment: Comment) => comment,
    totalLikes: ({ id }: Comment, _: object, { store }: Context) => store.commentLikes.count(id),
    likedByMe: ({ id }: Comment, _: object, { store, member }: Context) =>
      store.commentLikes.has(id, member.id),
    user: ({ authorId }: Comment, _: object, { store }: Context) => store.members.get(authorId),
    subCommentCount: ({ id, postId }: Comment, _: object, { store }: Context) =>
      publishedComments(store, postId).filter(({ parentId }) => parentId === id).length,
  },

  PostCommentContent: {
    attachments: ({ attachmentIds }: Comment, _: object, { store }: Context) =>
      store.attachments.pick(attachmentIds),
    mentions: () => [],
  },
};
