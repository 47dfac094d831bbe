import type { Context } from '../context';
import { failure, foundMember } from '../guards';
import { type PageRequest, pageOf } from '../paging';
import { withoutTags } from '../plainText';
import { ALL_POSTS, viewOf } from '../rooms/postViews';
import { visibleRoom } from '../rooms/roomAccess';
import type { Store } from '../store';
import type { Member } from '../store/members';
import { isCurrent, isLaterOccurrence, isRead, maySeePost, type Post } from '../store/posts';
import { type Room, showsInHomefeed } from '../store/rooms';
import { valueFor } from './fieldAccess';
import { isNamedTo } from './participants';
import { ATTENDING, answerOf, isOver, typeOf } from './status';
import { matchesTicketQuery } from './tickets';

interface PostFilters {
  searchValue?: string | null;
  folderValue?: string | null;
  showUnread?: boolean | null;
  extraParams?: string | null;
}

export interface PostListInput extends PageRequest {
  type?: string | null;
  id?: number | null;
  filters?: PostFilters | null;
}

type Order = (a: Post, b: Post) => number;
type Predicate = (post: Post) => boolean;

/** A series is published at once; its occurrences are listed by date. */
export const newestFirst: Order = (a, b) =>
  b.publishedAs - a.publishedAs || (a.series?.slot ?? 0) - (b.series?.slot ?? 0) || b.id - a.id;
const byTitle: Order = (a, b) => a.title.localeCompare(b.title) || a.id - b.id;

const ORDERS: Record<Room['options']['sortAlpha'], Order> = {
  default: newestFirst,
  titleAlphaAsc: byTitle,
  titleAlphaDesc: (a, b) => byTitle(b, a),
};

/** The filter for each list type. Visibility is checked separately. */
const LISTS: Record<string, (context: Context, input: PostListInput) => Predicate> = {
  home: ({ store, member }) => {
    const shown = new Set(
      store.rooms.filter((room) => showsInHomefeed(room, member)).map(({ id }) => id),
    );
    return (post) =>
      isCurrent(post) && !isLaterOccurrence(post) && post.roomId !== null && shown.has(post.roomId);
  },
  rooms: (context, input) => {
    const { id } = visibleRoom(context, input.id ?? 0);
    return (post) => post.roomId === id && isCurrent(post);
  },
  archived: (context, input) => {
    const { id } = visibleRoom(context, input.id ?? 0);
    return (post) => post.roomId === id && post.archived;
  },
  /** A room's posts whose form has the type given in the URL's query string. */
  typeOverride: (context, input) => {
    const { id } = visibleRoom(context, input.id ?? 0);
    const query = Object.fromEntries(new URLSearchParams(input.filters?.extraParams ?? ''));
    return (post) =>
      post.roomId === id &&
      isCurrent(post) &&
      typeOf(context.store, post) === query.type &&
      matchesTicketQuery(context, post, query);
  },
  folders:
    (_, { id }) =>
    (post) =>
      post.folderId === id && isCurrent(post),
  privatePosts: () => (post) => post.roomId === null && isCurrent(post),
  bookmarks:
    ({ store, member }) =>
    (post) =>
      store.bookmarks.has(post.id, member.id),
  featuredPosts: () => (post) => post.featured && isCurrent(post),
  drafts:
    ({ member }) =>
    (post) =>
      post.status === 'draft' && post.authorId === member.id,
  scheduledPostDrafts:
    ({ member }) =>
    (post) =>
      post.status === 'scheduled' && post.authorId === member.id,
  attendedEvents: ({ store, member }, { id }) => {
    const attendee = foundMember(store, id ?? 0);
    return (post) =>
      answerOf(store, post, attendee) === ATTENDING &&
      isOver(post) &&
      isNamedTo(store, post, member, attendee);
  },
};

export function postList(context: Context, input: PostListInput) {
  const { store, member } = context;
  const makeFilter = LISTS[input.type ?? ''];
  if (!makeFilter) throw failure(`There is no list of the type ${input.type}`, 'BAD_USER_INPUT');

  const belongs = makeFilter(context, input);
  const posts = store.posts.filter((post) => belongs(post) && maySeePost(store, post, member));
  const passes = filterOf(context, input.filters ?? {});
  return {
    unreadCount: posts.filter((post) => !isRead(store, post, member)).length,
    ...postPage(context, posts.filter(passes), input, orderOf(context, input)),
  };
}

/**
 * One page of posts, starting after the cursor's post even if that post has since left the list
 * (archived, or read in an unread-only list).
 */
export function postPage(
  { store }: Context,
  posts: Post[],
  { pageSize, cursor }: PageRequest,
  order = newestFirst,
) {
  const last = store.posts.get(cursor?.lastId ?? 0);
  const rest = last ? posts.filter((post) => order(last, post) < 0) : posts;
  const { rows, cursor: end } = pageOf(rest.sort(order), { pageSize });
  return {
    postList: rows,
    cursor: { ...end, page: (cursor?.page ?? 0) + 1, lastId: end.lastId ?? last?.id },
  };
}

function orderOf({ store }: Context, { type, id, filters }: PostListInput): Order {
  const ofView = viewOf(filters?.folderValue)?.order;
  if (ofView) return ofView;
  const room = type === 'rooms' ? store.rooms.get(id ?? 0) : undefined;
  return ORDERS[room?.options.sortAlpha ?? 'default'];
}

/** The posts behind one of a room's list options: all, a view, or a folder by its id. */
function optionFilter({ store, member }: Context, value?: string | null): Predicate {
  if (!value || value === ALL_POSTS) return () => true;
  const view = viewOf(value);
  if (!view) return (post) => post.folderId === Number(value);
  return (post) =>
    view.formTypes.includes(typeOf(store, post)) && view.includes(store, post, member);
}

function filterOf(context: Context, filters: PostFilters): Predicate {
  const { store, member } = context;
  const { searchValue, folderValue, showUnread } = filters;
  const wanted = searchValue?.trim().toLowerCase();
  const inOption = optionFilter(context, folderValue);
  return (post) =>
    inOption(post) &&
    (!showUnread || !isRead(store, post, member)) &&
    (!wanted || textOf(store, post, member).includes(wanted));
}

/** What the filter box of a list searches: a post's title and text, as far as the reader sees it. */
export function textOf(store: Store, post: Post, reader: Member): string {
  const text = valueFor(store, post, reader, 'text') ?? valueFor(store, post, reader, 'body') ?? '';
  return `${post.title} ${withoutTags(String(text))}`.toLowerCase();
}
