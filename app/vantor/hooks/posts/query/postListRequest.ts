import type { GetPostListQueryVariables } from 'app/vantor/gql/generated/operations';
import { parseOptionalId } from 'app/vantor/hooks/shared/parseId';

export const PostListType = {
  rooms: 'rooms',
  home: 'home',
  privatePosts: 'privatePosts',
  folders: 'folders',
  bookmarks: 'bookmarks',
  featuredPosts: 'featuredPosts',
  drafts: 'drafts',
  attendedEvents: 'attendedEvents',
  completedCourses: 'completedCourses',
  typeOverride: 'typeOverride',
  archived: 'archived',
  scheduledPostDrafts: 'scheduledPostDrafts',
} as const;
export type PostListType = keyof typeof PostListType;

export const POST_LIST_PAGE_SIZE = 30;

export interface PostListRequest {
  type: PostListType;
  /** The room or member whose posts these are. */
  id?: string | number | null;
  searchValue?: string;
  /** Only what the member has not read. */
  showUnread?: boolean;
  /** A folder of the room. */
  folderValue?: string;
  /** A URL query string with further filters. */
  extraParams?: string | Record<string, string>;
}

/** The query variables for a list's first page. */
export const postListVariables = ({
  type,
  id,
  searchValue,
  folderValue,
  showUnread,
  extraParams,
}: PostListRequest): GetPostListQueryVariables => ({
  input: {
    type,
    id: parseOptionalId(id),
    filters: {
      searchValue,
      folderValue,
      showUnread,
      extraParams: new URLSearchParams(extraParams).toString(),
    },
    pageSize: POST_LIST_PAGE_SIZE,
  },
});

/** A list's key in the refetch register. Filters don't affect it. */
export const postListKey = ({ type, id }: Pick<PostListRequest, 'type' | 'id'>) =>
  id ? `${type}-${id}` : type;

/** The keys of a room's lists that don't follow its unread count. */
export const uncountedListKeys = (id: number) =>
  [PostListType.archived, PostListType.typeOverride].map((type) => postListKey({ type, id }));

/** The keys of all lists that a room's screen shows. */
export const roomListKeys = (id: number) => [
  postListKey({ type: PostListType.rooms, id }),
  ...uncountedListKeys(id),
];
