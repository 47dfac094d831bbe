import type { usePostList } from 'app/vantor/hooks/posts';

/** A post as lists know it. */
export type ListedPost = NonNullable<ReturnType<typeof usePostList>['postList']>[number];
