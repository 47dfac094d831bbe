import { useFragment } from '@apollo/client/react';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { POST_LIST_FIELDS } from 'app/vantor/gql/src/posts/fragments/postListFields';
import type { KnownPost } from '../KnownPost';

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
