import type { usePostList } from 'app/vantor/hooks/posts';

/** A post with the fields that the list query returns. */
export type ListedPost = NonNullable<ReturnType<typeof usePostList>['postList']>[number];
