import type { GetNewsletterPostsQuery } from 'app/vantor/gql/generated/operations';
import { GET_NEWSLETTER_POSTS } from 'app/vantor/gql/src/newsletters/query/getNewsletterPosts';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

type StoredPost = GetNewsletterPostsQuery['getNewsletterPosts'][number];

interface NewsletterPost extends Omit<StoredPost, 'content'> {
  content: Omit<StoredPost['content'], 'form'> & {
    /** The post's text is in `body`, as stored HTML. */
    form?: Record<string, { name: string; value: unknown }> | null;
  };
}

const none: NewsletterPost[] = [];

/** The posts that a saved newsletter would send now. */
export function useNewsletterPosts({ newsletterId }: { newsletterId: number }) {
  const { loading, error, data } = useRevalidatedQuery(GET_NEWSLETTER_POSTS, {
    variables: { input: { newsletterId } },
  });
  return { loading, error, data: (data?.getNewsletterPosts ?? none) as NewsletterPost[] };
}
