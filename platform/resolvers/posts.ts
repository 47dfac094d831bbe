import type { Context } from '../context';
import { selects } from '../graphql/selects';
import { failure, requireAdministrator } from '../guards';
import { announceLike } from '../inbox/announce';
import type { PageRequest } from '../paging';
import { answerPost } from '../posts/answerPost';
import { homefeedHighlights } from '../posts/highlights';
import { type PostListInput, postList, postPage } from '../posts/lists';
import { postsWithAltId } from '../posts/prerequisites';
import { editablePost, publishPost, setPostRemoval } from '../posts/publishPost';
import { markAllRead, openPost, visiblePost } from '../posts/readPosts';
import { type TranslationInput, translated } from '../posts/translation';
import { unreadsOf, viewsOf } from '../posts/views';
import type { Marks } from '../store/marks';
import type { Post } from '../store/posts';
import { administersRoom } from '../store/rooms';
import type { Resolvers } from './types';

interface PostArgs {
  postId: number;
}

interface Input<Value> {
  input: Value;
}

/** Builds a mutation that sets or clears a per-member mark. `announce` runs for new marks only. */
const mark =
  (
    marksOf: (context: Context) => Marks,
    on: boolean,
    announce?: (context: Context, post: Post) => void,
  ) =>
  (_: unknown, { postId }: PostArgs, context: Context) => {
    const post = visiblePost(context, postId);
    const marks = marksOf(context);
    if (on && !marks.has(post.id, context.member.id)) announce?.(context, post);
    if (on) marks.set(post.id, context.member.id);
    else marks.clear(post.id, context.member.id);
    return post;
  };

/** Builds a mutation that updates a post and pushes it to clients that have it open. */
const change =
  (changes: Partial<Post>, check: (context: Context, post: Post) => void = () => {}) =>
  (_: unknown, { postId }: PostArgs, context: Context) => {
    const post = editablePost(context, postId);
    check(context, post);
    Object.assign(post, changes);
    context.publish('postPublished', post);
    return post;
  };

/** Administrators may feature posts, and so may room owners if the room allows it. */
function requireFeaturing(context: Context, { roomId }: Post): void {
  const room = context.store.rooms.get(roomId ?? 0);
  if (!room?.options.allowRoomOwnersToFeaturePosts || !administersRoom(room, context.member)) {
    requireAdministrator(context);
  }
}

const likes = ({ store }: Context) => store.likes;
const followers = ({ store }: Context) => store.followers;
const bookmarks = ({ store }: Context) => store.bookmarks;

export const posts: Resolvers = {
  Query: {
    getPostList: (_: unknown, { input }: Input<PostListInput>, context: Context) => ({
      ...postList(context, input),
      homefeedHighlights: input.type === 'home' ? homefeedHighlights(context) : {},
    }),
    // Fetching the title for a link to a post must not mark the post as read.
    getPost: (_: unknown, { postId }: PostArgs, context: Context, info) =>
      selects(info, 'content', 'form') ? openPost(context, postId) : visiblePost(context, postId),
    getPostLikes: (_: unknown, { postId }: PostArgs, context: Context) => {
      const likes = context.store.likes.of(visiblePost(context, postId).id);
      return context.store.members.pick(likes.map(([memberId]) => memberId));
    },
    getPostViews: (_: unknown, { postId }: PostArgs, context: Context) => {
      const post = visiblePost(context, postId);
      return viewsOf(context.store, post, post);
    },
    getPostUnreads: (_: unknown, { postId }: PostArgs, context: Context) =>
      unreadsOf(context.store, visiblePost(context, postId)),
    getMultiAppWhoViewed: (
      _: unknown,
      { input }: Input<PostArgs & { email: string }>,
      context: Context,
    ) => {
      const { id, title } = editablePost(context, input.postId);
      context.store.mails.push({
        to: input.email,
        subject: `Who viewed “${title}”`,
        values: { postId: String(id) },
      });
      return true;
    },
    getPostLanguageTranslation: (
      _: unknown,
      { input }: Input<TranslationInput>,
      context: Context,
    ) => translated(context, input),
    getPrerequisites: (
      _: unknown,
      { input }: Input<PageRequest & { altPostId: string }>,
      context: Context,
    ) => {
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
    enableComments: change({ prohibitComments: false }),
    disableComments: change({ prohibitComments: true }),
    featurePost: change({ featured: true }, requireFeaturing),
    unFeaturePost: change({ featured: false }, requireFeaturing),
    archivePost: (_: unknown, { postId }: PostArgs, context: Context) =>
      setPostRemoval(context, postId, { archived: true }),
    unArchivePost: (_: unknown, { postId }: PostArgs, context: Context) =>
      setPostRemoval(context, postId, { archived: false }),
    approvePost: (_: unknown, { postId }: PostArgs, context: Context) => {
      const post = visiblePost(context, postId);
      const room = context.store.rooms.get(post.roomId ?? 0);
      if (!room || !administersRoom(room, context.member))
        throw failure('Owners only', 'FORBIDDEN');
      return post.status === 'pending' ? publishPost(context, post.id) : post;
    },
    setViewerInput: (
      _: unknown,
      { input }: Input<PostArgs & { formFieldId: number; value: unknown }>,
      context: Context,
    ) => answerPost(context, input.postId, input.formFieldId, input.value),
    markAllRead: (
      _: unknown,
      { input }: Input<{ type: string; roomId?: number | null }>,
      context: Context,
    ) => {
      markAllRead(context, input.type, input.roomId ?? 0);
      return true;
    },
  },
};
