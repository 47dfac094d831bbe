import { GET_POST_TITLE } from 'app/vantor/gql/src/posts/query/getPostTitle';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** A post's stored title. Unlike `usePost`, which opens the post, this leaves it unread. */
export function usePostTitle({ postId }: { postId: number }) {
  const { loading, data } = useQuery(GET_POST_TITLE, {
    variables: { postId },
    skip: !postId,
    // A link without its title still leads to the post.
    context: { hasDefault: true },
  });
  return { loading, title: data?.getPost.content.title ?? '' };
}
