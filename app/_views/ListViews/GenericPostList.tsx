import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useScrollContext } from 'app/_components/ScrollAdjustableTabHeader/ScrollContext';
import { type PhraseId, useTranslate } from 'app/_translate';
import { useHandleReindex } from 'app/_views/useHandleReindex';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import { styled } from 'lib/styling';
import { type MouseEvent, useEffect, useReducer, useState } from 'react';
import { ListContent } from './ListTypes/ListContent';
import { PostList } from './ListTypes/PostList/PostList';

const postListNameMap: Partial<Record<PostListType, PhraseId>> = {
  bookmarks: 'bookmarked_posts',
  featuredPosts: 'featured_posts',
  privatePosts: 'private_posts',
  drafts: 'draft_posts',
  scheduledPostDrafts: 'scheduled_posts',
};

interface GenericPostListProps {
  type: PostListType;
}

/** A list of posts under its title, as the left side of a screen. */
export const GenericPostList = ({ type }: GenericPostListProps) => (
  <ScrollAdjustableTabHeader
    key={type}
    headerComponent={<Title type={type} />}
    contentComponent={<Content type={type} />}
  />
);

function Title({ type }: GenericPostListProps) {
  const { isScrollAtTop } = useScrollContext();
  const { handleReindex } = useHandleReindex();
  const name = useTranslate({ id: postListNameMap[type] ?? 'all_posts' });
  const title = useTranslate({ id: 'reindex_private_posts' });
  const reindex = (event: MouseEvent) =>
    handleReindex({ event, title, type: 'privatePosts', id: 0 });
  return (
    <Heading
      isSmall={!isScrollAtTop}
      onContextMenu={type === PostListType.privatePosts ? reindex : undefined}
    >
      <title>{name}</title>
      {name}
    </Heading>
  );
}

/**
 * How often the member has come back to a list that was loaded before. No event tells of what they
 * bookmarked or wrote on another device, or of what was featured.
 */
function useReturns(type: PostListType) {
  const isFromEarlier = usePostListRefetchContext()?.getPostListRefetchStatus({ key: type });
  const [count, countReturn] = useReducer((before: number) => before + 1, isFromEarlier ? 1 : 0);
  useEffect(() => {
    window.addEventListener('focus', countReturn);
    return () => window.removeEventListener('focus', countReturn);
  }, []);
  return count;
}

function Content({ type }: GenericPostListProps) {
  const [searchValue, setSearchValue] = useState('');
  const isFromRooms = type === PostListType.featuredPosts || type === PostListType.bookmarks;
  const changes = usePostChanges(() => isFromRooms);
  const filterLabel = useTranslate({ id: 'filter' });
  return (
    <ListContent>
      {type === PostListType.privatePosts && (
        <DebouncedClearableInput
          searchLabel={filterLabel}
          value={searchValue}
          onChange={setSearchValue}
        />
      )}
      <PostList
        type={type}
        searchValue={searchValue}
        padded
        shouldRefetch={useReturns(type) + changes}
      />
    </ListContent>
  );
}

const Heading = styled('h1', { shouldForwardProp: (name) => name !== 'isSmall' })<{
  isSmall: boolean;
}>`
  margin: 0;
  padding: 0.5rem;
  font-weight: bold;
  font-size: ${({ isSmall }) => (isSmall ? '1.25rem' : '1.5rem')};
  line-height: ${({ isSmall }) => (isSmall ? '1.5rem' : '2rem')};
  transition:
    font-size 0.2s,
    line-height 0.2s;
  @media (prefers-reduced-motion: reduce) {
    transition: none;
  }
`;
