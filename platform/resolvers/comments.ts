import type { Context } from '../context';
import { found } from '../guards';
import { commentPage, publishedComments } from '../posts/comments';
import { visiblePost } from '../posts/readPosts';
import { unreadsOf, viewsOf } from '../posts/views';
import { appIdOf } from '../store/organisation';
import type { Resolvers } from './types';

function visibleComment(context: Context, commentId: number) {
  const comment = found(context.store.comments.get(commentId), 'Comment');
  return { comment, post: visiblePost(context, comment.postId) };
}

export const comments: Resolvers = {
  Query: {
    getPostCommentsPaginated: (_, { input }, context) => commentPage(context, input),
    getCommentLikes: (_, { commentId }, context) => {
      const { comment } = visibleComment(context, commentId);
      const likes = context.store.commentLikes.of(comment.id);
      return context.store.members.pick(likes.map(([memberId]) => memberId));
    },
    getCommentViews: (_, { commentId }, context) => {
      const { comment, post } = visibleComment(context, commentId);
      return viewsOf(context.store, post, comment);
    },
    getCommentUnreads: (_, { commentId }, context) => {
      const { comment, post } = visibleComment(context, commentId);
      return unreadsOf(context.store, post, comment);
    },
  },

  PostComment: {
    appId: (_, __, { store }) => appIdOf(store),
    content: (comment) => comment,
    totalLikes: ({ id }, _, { store }) => store.commentLikes.count(id),
    likedByMe: ({ id }, _, { store, member }) => store.commentLikes.has(id, member.id),
    user: ({ authorId }, _, { store }) => found(store.members.get(authorId), 'Author'),
    subCommentCount: ({ id, postId }, _, { store }) =>
      publishedComments(store, postId).filter(({ parentId }) => parentId === id).length,
  },

  PostCommentContent: {
    attachments: ({ attachmentIds }, _, { store }) => store.attachments.pick(attachmentIds),
    mentions: () => [],
  },
};
