import type { Context } from '../context';
import type { Comment } from '../store/comments';
import { appIdOf } from '../store/organisation';
import { maySeePost, type Post } from '../store/posts';
import { mayReadRoom, showsInHomefeed } from '../store/rooms';
import { live, type Resolvers } from './types';

interface PostsRead {
  userId: number;
  roomId?: number;
}

interface Watched {
  postId: number;
}

const isOwnEvent = (event: PostsRead, { member }: Context) => event.userId === member.id;

/** Post subscriptions. Events only reach members who may see the post. */
export const postSignals: Resolvers = {
  Subscription: {
    postPublished: live<Post, Watched>(
      (post, { postId }, { store, member }) =>
        post.id === postId && maySeePost(store, post, member),
    ),
    postPublishedInHomefeed: live<Post, object>((post, _, { store, member }) => {
      const room = store.rooms.get(post.roomId ?? 0);
      return !!room && showsInHomefeed(room, member);
    }),
    postPublishedInRoom: live<Post, { roomId: number }>((post, { roomId }, { store, member }) => {
      const room = store.rooms.get(roomId);
      return post.roomId === roomId && !!room && mayReadRoom(room, member);
    }),
    postCommentPublished: live<Comment, Watched>((comment, { postId }, { store, member }) => {
      const post = store.posts.get(comment.postId);
      return comment.postId === postId && !!post && maySeePost(store, post, member);
    }),
    allPostsReadHomefeed: live<PostsRead, object>((event, _, context) =>
      isOwnEvent(event, context),
    ),
    allPostsReadRoom: live<PostsRead, { roomId: number }>(
      (event, { roomId }, context) => event.roomId === roomId && isOwnEvent(event, context),
    ),
    recurringEventsDoneProcessing: live<boolean, object>(() => true),
    scormCompleted: live<Watched, Watched>((event, { postId }) => event.postId === postId),
  },

  PostSignal: {
    appId: (_: Post, __: object, { store }: Context) => appIdOf(store),
  },
};
