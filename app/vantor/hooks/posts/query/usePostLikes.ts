import type { GetPostLikesQuery } from 'app/vantor/gql/generated/operations';
import { GET_POST_LIKES } from 'app/vantor/gql/src/posts/query/getPostLikes';
import { useQuery } from 'app/vantor/polyfill/useQuery';

const none: GetPostLikesQuery['getPostLikes'] = [];

/** The members who like a post; empty until loaded. */
export function usePostLikes({ id: postId }: { id: number }) {
  const { loading, error, data } = useQuery(GET_POST_LIKES, {
    variables: { postId },
    fetchPolicy: 'cache-and-network',
  });
  return { loading, error, data: data?.getPostLikes ?? none };
}
