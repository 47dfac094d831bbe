import { faArrowRight, faSearch } from '@fortawesome/free-solid-svg-icons';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { InfiniteScroll } from 'app/_components/InfiniteScroll/InfiniteScroll';
import { useRetryablePage } from 'app/_components/InfiniteScroll/useRetryablePage';
import { LoadFailure } from 'app/_components/LoadFailure';
import { DialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { ResultCount } from 'app/_components/ResultCount';
import { useStandInText } from 'app/_components/SearchStandIn';
import { announced } from 'app/_helpers/announce';
import { Translate, useTranslate } from 'app/_translate';
import type { KeywordSearchListItemType } from 'app/vantor/hooks/plugins/query/PluginOptions';
import { keywordResultKey } from 'app/vantor/hooks/search/query/useKeywordSearch';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { type MouseEvent, useContext, useRef } from 'react';
import { useKeywordSearchContext, withKeywordSearchContextProvider } from './KeywordSearchContext';
import { ListItemTypesMap, PostComponentType } from './PostComponentType';

interface KeywordSearchModalBodyProps {
  handleAdvancedSearch: (event: MouseEvent, keyword: string) => void;
  closeModal: () => void;
  listItemType: KeywordSearchListItemType;
}

/** Finds members, rooms and posts while the member types. */
function KeywordSearchModalBody({
  handleAdvancedSearch,
  closeModal,
  listItemType,
}: KeywordSearchModalBodyProps) {
  const { keyword, onKeywordChange, data, isAnswered, loading, error, ...pager } =
    useKeywordSearchContext();
  const { pageError, loadNextPage } = useRetryablePage(pager.fetchMore);
  const placeholder = useTranslate({ id: 'enter_keyword' });
  const input = useRef<HTMLInputElement>(null);
  useStandInText(input, onKeywordChange);
  const titleId = useContext(DialogTitleId);

  const typeMap = ListItemTypesMap[listItemType] ?? ListItemTypesMap.minimal;
  const openAdvancedSearch = (event: MouseEvent) => {
    handleAdvancedSearch(event, input.current?.value ?? keyword);
    closeModal();
  };
  return (
    <>
      <span id={titleId} hidden>
        <Translate id="search" />
      </span>
      <SearchRow>
        <DebouncedClearableInput
          focusInput
          inputRef={input}
          padded={false}
          value={keyword}
          onChange={onKeywordChange}
          placeholder={placeholder}
          aria-label={placeholder}
        />
        <Glass icon={faSearch} />
      </SearchRow>
      {!loading && error && (
        <LoadFailure error={error} labelId="search_failed" onRetry={pager.refetch} />
      )}
      {!loading && !error && data?.length === 0 && (
        <Information ref={announced} role="status">
          <Translate id={keyword ? 'keyword_search_no_results' : 'keyword_search_info_text'} />
          {keyword && (
            <>
              {' '}
              <InlineLink type="button" onClick={openAdvancedSearch}>
                <Translate id="keyword_search_advanced" />
              </InlineLink>{' '}
              <Translate id="keyword_search_filters" />
            </>
          )}
        </Information>
      )}
      {isAnswered && <ResultCount count={data?.length} hasMore={pager.hasMore} />}
      {/* Remounts with the first rows, or the end of the empty list would still count as in view. */}
      <Results key={data?.length ? keyword : null}>
        <InfiniteScroll
          hideNoResults
          data={data}
          keyOf={keywordResultKey}
          loading={loading}
          loadingFetchMore={pager.loadingFetchMore}
          hasMore={pager.hasMore && !pageError}
          fetchMore={loadNextPage}
          listItemComponent={(item) => <PostComponentType {...{ item, typeMap, keyword }} />}
        />
        {pageError && (
          <LoadFailure labelId="rest_not_loaded" error={pageError} onRetry={loadNextPage} />
        )}
      </Results>
      {/* A blur would search at once, and the changed list would move the button away mid-click. */}
      <Footer
        type="button"
        onMouseDown={(event) => event.preventDefault()}
        onClick={openAdvancedSearch}
      >
        <Translate id="keyword_search_open_advanced" />
        <Icon icon={faArrowRight} />
      </Footer>
    </>
  );
}

export default withKeywordSearchContextProvider(KeywordSearchModalBody);

const SearchRow = styled.div`
  display: grid;
  grid-template-columns: 1fr auto;
  align-items: center;
  gap: 0.5rem;
  margin-bottom: 0.75rem;
  padding-bottom: 0.75rem;
  border-bottom: 1px solid ${({ theme }) => theme.color.neutral[200]};
`;

/** Not a control: typing searches. */
const Glass = styled(Icon)`
  width: 2.5rem;
  height: 2.5rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;

const Information = styled.p`
  margin: 0;
  padding: 1.5rem 1rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[50]};
  font-weight: 600;
  text-align: center;
`;

const InlineLink = styled.button`
  padding: 0;
  border: 0;
  background: none;
  color: ${brandTextColor('primary')};
  font: inherit;
  text-decoration: underline;
  cursor: pointer;
`;

/** The lower limit keeps a few rows visible on a phone held sideways. */
const Results = styled.div`
  max-height: max(100dvh - 25rem, 10rem);
  overflow: hidden auto;
`;

const Footer = styled.button`
  display: flex;
  align-items: center;
  justify-content: space-between;
  width: 100%;
  margin-top: 0.5rem;
  padding: 0 0 0 0.75rem;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: inherit;
  font: inherit;
  cursor: pointer;
  &:hover {
    background: ${({ theme }) => theme.color.neutral[100]};
  }
`;
