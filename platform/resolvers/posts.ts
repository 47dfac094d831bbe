/*
 * Reads posts, lists of posts and who liked or viewed them, and handles mutations such as likes,
 * comment switches and archiving. Two builders generate the simple mutations: `mark` handles marks
 * a member leaves on a post, `change` handles edits of the post itself. They differ in the access
 * they need, since a mark takes a post the member can see and a change one the member may edit.
 * The other resolvers hand their work on to shared functions.
 */
import { secondsNow } from '../clock';
import type { Context } from '../context';
import type { MutationResolvers } from '../generated/resolvers';
import { selects } from '../graphql/selects';
import { forbidden } from '../guards';
import { announceLike } from '../inbox/announce';
import { mailTo } from '../mail';
import { approvePost } from '../posts/approvePost';
import { homefeedHighlights } from '../posts/highlights';
import { postList, postPage } from '../posts/lists';
import { likersOf } from '../posts/participants';
import { postsWithAltId } from '../posts/prerequisites';
import { editablePost, setPostRemoval } from '../posts/publishPost';
import { knownPost, markAllRead, openPost, visiblePost } from '../posts/readPosts';
import { translated } from '../posts/translation';
import { unreadsOf, viewsOf } from '../posts/views';
import type { Marks } from '../store/marks';
import { offeredPlugin } from '../store/plugins';
import { mayFeaturePost, type Post } from '../store/posts';
import type { Resolvers } from './types';

/**
 * The generated mutations share the signature of `likePost`: they take a post id and return the
 * post.
 */
type PostMutation = MutationResolvers['likePost'];

/** Builds a mutation that sets or clears a per-member mark. `announce` runs for new marks only. */
const mark =
  (
    marksOf: (context: Context) => Marks,
    on: boolean,
    announce?: (context: Context, post: Post) => void,
  ): PostMutation =>
  (_, { postId }, context) => {
    const post = visiblePost(context, postId);
    const marks = marksOf(context);
    // Must come before the mark is set, or no mark would look new. Liking a post twice announces
    // it once, but a like after an unlike is announced again.
    if (on && !marks.has(post.id, context.member.id)) announce?.(context, post);
    if (on) marks.set(post.id, context.member.id);
    else marks.clear(post.id, context.member.id);
    return post;
  };

/** Builds a mutation that updates a post and pushes it to clients that have it open. */
const change =
  (
    changes: Partial<Post>,
    check: (context: Context, post: Post) => void = () => {},
  ): PostMutation =>
  (_, { postId }, context) => {
    const post = editablePost(context, postId);
    // Runs before the assignment, so a refusal leaves the post as it was and nothing is published.
    check(context, post);
    // The same `changes` object serves all requests, so it can only hold fixed values. A value
    // such as the time of restoring a post has to be built per request.
    Object.assign(post, changes);
    context.publish('postPublished', post);
    return post;
  };

/**
 * Comes on top of `editablePost`, as the right to edit a post does not include the right to
 * feature it.
 */
function requireFeaturing({ store, member }: Context, post: Post): void {
  if (!mayFeaturePost(store, post, member)) throw forbidden('You may not feature this');
}

/**
 * These are functions because the store is only known once a request brings its context.
 */
const likes = ({ store }: Context) => store.likes;
const followers = ({ store }: Context) => store.followers;
const bookmarks = ({ store }: Context) => store.bookmarks;

export const posts: Resolvers = {
  Query: {
    // Highlights are worked out for the home list only; other lists get an empty object.
    getPostList: (_, { input }, context) => ({
      ...postList(context, input),
      homefeedHighlights: input.type === 'home' ? homefeedHighlights(context) : {},
    }),
    // Fetching the title for a link to a post must not mark the post as read.
    getPost: (_, { postId }, context, info) =>
      selects(info, 'content', 'form') ? openPost(context, postId) : knownPost(context, postId),
    getPostLikes: (_, { postId }, context) => {
      const { store, member } = context;
      return likersOf(store, visiblePost(context, postId), member);
    },
    getPostViews: (_, { postId }, context) => {
      const post = visiblePost(context, postId);
      return viewsOf(context, post, post);
    },
    getPostUnreads: (_, { postId }, context) =>
      unreadsOf(context.store, visiblePost(context, postId)),
    getMultiAppWhoViewed: (_, { input }, context) => {
      // The plugin widens access: with it, a member who can see the post may request the mail.
      // Without it, the member must be able to edit the post.
      const hasPlugin = offeredPlugin(context.store, 'WhoViewedDownloader', context.member);
      const { id, title } = (hasPlugin ? visiblePost : editablePost)(context, input.postId);
      return mailTo(context, input.email, {
        subject: `Who viewed “${title}”`,
        values: { postId: String(id) },
      });
    },
    getPostLanguageTranslation: (_, { input }, context) => translated(context, input),
    getPrerequisites: (_, { input }, context) => {
      // Several posts can match, so they are returned as a page.
      const found = postsWithAltId(context.store, input.altPostId, context.member);
      return postPage(context, found, input);
    },
  },

  Mutation: {
    likePost: mark(likes, true, announceLike),
    unlikePost: mark(likes, false),
    subscribeToPost: mark(followers, true),
    unsubscribeFromPost: mark(followers, false),
    bookmarkPost: mark(bookmarks, true),
    unBookmarkPost: mark(bookmarks, false),
    enableComments: change({ prohibitComments: false }, ({ store }, { roomId }) => {
      // The room's setting wins: comments can't be turned on for a single post while its room
      // prohibits them. A post without a room passes.
      if (store.rooms.get(roomId ?? 0)?.options.prohibitComments) {
        throw forbidden('Comments are turned off in this room');
      }
    }),
    disableComments: change({ prohibitComments: true }),
    featurePost: change({ featured: true }, requireFeaturing),
    unFeaturePost: change({ featured: false }, requireFeaturing),
    // Archiving and restoring share one function. Restoring also records the current time on the
    // post.
    archivePost: (_, { postId }, context) => setPostRemoval(context, postId, { archived: true }),
    unArchivePost: (_, { postId }, context) =>
      setPostRemoval(context, postId, { archived: false, restoredTimestamp: secondsNow() }),
    approvePost: (_, { postId }, context) => approvePost(context, postId),
    markAllRead: (_, { input }, context) => {
      markAllRead(context, input.type, input.roomId ?? 0);
      return true;
    },
  },
};
