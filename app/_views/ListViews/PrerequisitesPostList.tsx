import { faList } from '@fortawesome/free-solid-svg-icons';
import { LoadFailure } from 'app/_components/LoadFailure';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { ScrollAdjustableTabHeaderVisibilityContextProvider } from 'app/_components/ScrollAdjustableTabHeader/VisibilityContext';
import { Translate, useTranslate } from 'app/_translate';
import { FieldChip } from 'app/_views/SearchView/FilterChips/FieldChip';
import { useRouteParams } from 'app/navigation/routing/useRouteParams';
import { usePrerequisites } from 'app/vantor/hooks/posts/query/usePrerequisites';
import { usePostChanges } from 'app/vantor/hooks/posts/subscriptions/usePostChanges';
import { Glyph } from 'lib/components/Glyph';
import { Spinner } from 'lib/components/Loaders';
import { styled } from 'lib/styling';
import { useState } from 'react';
import { HeaderTile } from './ListHeaders/HeaderTile';
import { ListHeader } from './ListHeaders/ListHeader';
import { ListContent } from './ListTypes/ListContent';
import { Posts } from './ListTypes/PostList/Posts';
import { useNextPage } from './ListTypes/useNextPage';
import { useRefetchOnSignals } from './ListTypes/useRefetchOnSignals';

/** The posts that carry the URL's alternate id, as the left side of a screen. */
export function PrerequisitesPostList() {
  const { altPostId = '' } = useRouteParams();
  return (
    <ScrollAdjustableTabHeaderVisibilityContextProvider>
      <ScrollAdjustableTabHeader
        key={altPostId}
        headerComponent={<PrerequisitesHeader />}
        contentComponent={<PrerequisitesPosts altPostId={altPostId} />}
      />
    </ScrollAdjustableTabHeaderVisibilityContextProvider>
  );
}

function PrerequisitesHeader() {
  const title = useTranslate({ id: 'prerequisites' });
  return (
    <>
      <title>{title}</title>
      <ListHeader
        name={title}
        topLeftComponent={
          <HeaderTile>
            <Glyph icon={faList} style={{ height: '1.25rem' }} />
          </HeaderTile>
        }
      />
    </>
  );
}

function PrerequisitesPosts({ altPostId }: { altPostId: string }) {
  const list = usePrerequisites({ altPostId });
  const { data: posts, loading, error, refetch } = list;
  const [isFromEarlier] = useState(posts.length > 0);
  useRefetchOnSignals({ signals: [usePostChanges(), isFromEarlier], loading, refetch });
  const { pageError, loadNextPage } = useNextPage(list);
  const label = useTranslate({ id: 'unique_id' });
  const spinner = <Spinner isRelative size={40} text={<Translate id="loading_posts" />} />;

  if (loading && !posts.length) return spinner;
  return (
    <ListContent>
      <ChipRow>
        <FieldChip name="altPostId" label={label} value={altPostId} secondary hideRemove />
      </ChipRow>
      {error && (
        <LoadFailure
          error={error}
          labelId={posts.length ? 'list_not_updated' : 'list_not_loaded'}
          onRetry={refetch}
        />
      )}
      <Posts postList={posts} refreshRows={list.refreshRows} />
      {list.loadingFetchMore && spinner}
      {pageError && (
        <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
      )}
    </ListContent>
  );
}

const ChipRow = styled.div`
  display: flex;
  margin-bottom: 0.5rem;
`;
