export { POST_LIST_PAGE_SIZE, PostListType } from './postListRequest';
export { useLazyPost } from './useLazyPost';
export { usePost } from './usePost';
export { usePostLikes } from './usePostLikes';
export { usePostList } from './usePostList';
export { usePostTitle } from './usePostTitle';
export { usePostViewsAndUnreads } from './usePostViewsAndUnreads';
export { usePostViewsCount } from './usePostViewsCount';
export { usePrerequisites } from './usePrerequisites';
