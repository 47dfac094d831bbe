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
  /** The query part of an address, which narrows the list further. */
  extraParams?: string | Record<string, string>;
}

/** What the server is asked for a list's first page. */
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

/** Under this key a list stands in the refetch register, whatever its filters. */
export const postListKey = ({ type, id }: Pick<PostListRequest, 'type' | 'id'>) =>
  id ? `${type}-${id}` : type;
