import { useFragment } from '@apollo/client/react';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { POST_LIST_FIELDS } from 'app/vantor/gql/src/posts/fragments/postListFields';
import type { KnownPost } from '../KnownPost';
import type { ListedPost } from '../ListedPost';

const cacheIdOf = (postId: number | null) => (postId ? `Post:${postId}` : null);

/** Reads a post's list fields from the cache only. */
export function useCachedRow(postId: number | null): ListedPost | null {
  const { complete, data } = useFragment({
    fragment: POST_LIST_FIELDS,
    fragmentName: 'postListFields',
    from: cacheIdOf(postId),
  });
  return complete ? (data as ListedPost) : null;
}

/** Reads a post from the cache only: the full post, else its list fields, else null. */
export function useCachedPost(postId: number | null): KnownPost | null {
  const whole = useFragment({
    fragment: POST_DETAILS_FIELDS,
    fragmentName: 'postDetailsFields',
    from: cacheIdOf(postId),
  });
  const row = useCachedRow(postId);
  return whole.complete ? whole.data : row;
}
