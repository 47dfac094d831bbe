/*
 * Decides which subscribers receive an event about posts. A filter gets the event, the arguments
 * of the subscription and the subscriber's context, and lets the event through when it returns
 * true. Rooms and posts are looked up anew for each event, so their state at that moment decides.
 */
import type { Context } from '../context';
import type { PostsReadSignal } from '../generated/resolvers';
import { isOpenTo } from '../store/comments';
import { appIdOf } from '../store/organisation';
import { mayKnowOfPost, maySeePost } from '../store/posts';
import { mayReadRoom, showsInHomefeed } from '../store/rooms';
import { live, type Resolvers, signal } from './types';

const isOwnEvent = (event: PostsReadSignal, { member }: Context) => event.userId === member.id;

/** Post subscriptions. Events only reach members who may see the post. */
export const postSignals: Resolvers = {
  Subscription: {
    postPublished: live(
      (post, { postId }, { store, member }) =>
        post.id === postId && mayKnowOfPost(store, post, member),
    ),
    postPublishedInHomefeed: live((post, _, { store, member }) => {
      // A private post has no room, so it is not pushed to home feeds.
      const room = store.rooms.get(post.roomId ?? 0);
      return !!room && showsInHomefeed(room, member);
    }),
    postPublishedInRoom: live((post, { roomId }, { store, member }) => {
      const room = store.rooms.get(roomId);
      return post.roomId === roomId && !!room && mayReadRoom(room, member);
    }),
    postCommentPublished: live((comment, { postId }, { store, member }) => {
      // Seeing the post is not enough, because a comment can be closed to some of the post's
      // readers. It therefore has a check of its own.
      const post = store.posts.get(comment.postId);
      return (
        comment.postId === postId &&
        !!post &&
        maySeePost(store, post, member) &&
        isOpenTo(store, comment, member)
      );
    }),
    allPostsReadHomefeed: live((event, _, context) => isOwnEvent(event, context)),
    allPostsReadRoom: live(
      (event, { roomId }, context) => event.roomId === roomId && isOwnEvent(event, context),
    ),
    recurringEventsDoneProcessing: signal(
      (post, { folderId }, { store, member }) =>
        (!folderId || post.folderId === folderId) && maySeePost(store, post, member),
    ),
    scormCompleted: live((event, { postId }, { store, member }) => {
      // Found by the subscribed id, so the result only counts together with the comparison of the
      // two ids below.
      const post = store.posts.get(postId);
      return event.postId === postId && !!post && maySeePost(store, post, member);
    }),
  },

  PostSignal: {
    appId: (_, __, { store }) => appIdOf(store),
  },
};
