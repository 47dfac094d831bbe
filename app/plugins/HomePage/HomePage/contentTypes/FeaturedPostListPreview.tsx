import { Translate } from 'app/_translate';
import { PostItem } from 'app/_views/ListViews/ListItems/Post/PostItem';
import { useRefetchOnSignals } from 'app/_views/ListViews/ListTypes/useRefetchOnSignals';
import { routes } from 'app/navigation/routes';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { usePostList } from 'app/vantor/hooks/posts/query/usePostList';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { useState } from 'react';
import { Link } from 'react-router-dom';

const MAX_FEATURED_POSTS_COUNT = 3;

export function FeaturedPostListPreview({
  maxCount = MAX_FEATURED_POSTS_COUNT,
}: HomePageBlockProps) {
  const type = PostListType.featuredPosts;
  const { postList, loading, refetch } = usePostList({ type });
  const status = usePostListRefetchContext()?.getPostListRefetchStatus({ key: type });
  /** No event tells of a post that was featured since. */
  const [isFromEarlier] = useState(Boolean(postList));
  useRefetchOnSignals({
    signals: [status?.shouldRefetch && status, isFromEarlier, usePostChanges()],
    loading,
    // A failed refetch keeps the posts that are shown.
    refetch: () => refetch().catch(() => {}),
  });

  if (loading && !postList) {
    return <Spinner data-loading size={32} isRelative text={<Translate id="loading_apps" />} />;
  }
  if (!postList?.length || maxCount < 1) return null;
  return (
    <Column>
      <Heading>
        <Translate id="featured" />
      </Heading>
      {postList.slice(0, maxCount).map((post) => (
        <PostItem key={post.id} {...post} />
      ))}
      {postList.length > maxCount && (
        <ViewAll to={routes.featuredPosts}>
          <Translate id="view_all" />
        </ViewAll>
      )}
    </Column>
  );
}

const Column = styled.div`
  width: 25rem;
  max-width: calc(100% - 1rem);
  margin: 0 auto;
`;

const Heading = styled.h2`
  margin: 1rem 0 0.5rem;
  padding-bottom: 0.25rem;
  border-bottom: 2px solid var(--accent);
  font-size: 1.125rem;
`;

const ViewAll = styled(Link)`
  display: block;
  width: fit-content;
  margin: 0.5rem 0 0 auto;
  color: ${brandTextColor('primary')};
  font-weight: 600;
`;
