import { useFragment } from '@apollo/client/react';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { POST_LIST_FIELDS } from 'app/vantor/gql/src/posts/fragments/postListFields';
import type { KnownPost } from '../KnownPost';
import type { ListedPost } from '../ListedPost';

/** Reads a post from the cache only: the full post, else its list fields, else null. */
export function useCachedPost(postId: number | null): KnownPost | null {
  const from = postId ? `Post:${postId}` : null;
  const whole = useFragment({
    fragment: POST_DETAILS_FIELDS,
    fragmentName: 'postDetailsFields',
    from,
  });
  const listed = useFragment({ fragment: POST_LIST_FIELDS, fragmentName: 'postListFields', from });
  if (whole.complete) return whole.data;
  return listed.complete ? listed.data : null;
}

/** What the cache knows of a post's list fields. After a move, that may be less than all of them. */
export function useCachedRow(postId: number) {
  const { data } = useFragment({
    fragment: POST_LIST_FIELDS,
    fragmentName: 'postListFields',
    from: postId ? `Post:${postId}` : null,
  });
  return data as Partial<ListedPost> | null;
}
