import { useFragment } from '@apollo/client/react';
import { POST_DETAILS_FIELDS } from 'app/vantor/gql/src/posts/fragments/postDetailsFields';
import { POST_LIST_FIELDS } from 'app/vantor/gql/src/posts/fragments/postListFields';
import type { KnownPost } from '../KnownPost';

/** What the client knows of a post without asking: all of it, or as much as a list shows, or null. */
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
