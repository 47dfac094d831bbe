/*
 * Shows the filters and the results as two sides of a toggle, and within the results a second
 * toggle for the sort order. Both read the selected entry from the search context and report
 * clicks back to it, so no component here keeps a selection of its own. Each side has its own
 * failure boundary, which leaves the toggle usable if one side breaks.
 */
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ToggleContentView } from 'app/_components/Toggles/ToggleContentView';
import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { SearchActiveFilters } from './FilterChips/SearchActiveFilters';
import { FiltersView } from './Filters/FiltersView';
import { SearchListView, SearchSortType } from './SearchContext/searchState';
import { SearchResults } from './SearchResults';
import { useSearchViewContextState } from './SearchViewContext/SearchViewContext';

/**
 * The toggles appear in this order, and `defaultSelected` is an index into it: 1 when the results
 * are shown.
 */
const views = [SearchListView.filters, SearchListView.results];
/**
 * The values also form the label IDs, `most_relevant` and `most_recent`, so a new sort type needs
 * a translation too.
 */
const sortTypes = [SearchSortType.relevant, SearchSortType.recent];

/** Switches between the filters and the results. */
export function SearchList() {
  const { viewType, onToggleListType } = useSearchViewContextState();
  return (
    <Content>
      <ToggleContentView
        defaultSelected={views.indexOf(viewType)}
        toggles={views.map((id) => ({
          id,
          label: <Translate id={id} />,
          onClick: () => onToggleListType(id),
          component: (
            <FailureBoundary>
              {id === SearchListView.filters ? <FiltersView /> : <ResultsView />}
            </FailureBoundary>
          ),
        }))}
      />
    </Content>
  );
}

function ResultsView() {
  const { sortType, onSortByClick } = useSearchViewContextState();
  return (
    <>
      <Summary>
        <Heading as="h2">
          <Translate id="results" />
        </Heading>
        <SearchActiveFilters />
      </Summary>
      <ToggleContentView
        defaultSelected={sortTypes.indexOf(sortType)}
        toggles={sortTypes.map((id) => ({
          id,
          label: <Translate id={`most_${id}`} />,
          // Both entries show the same component, because the order is part of the search itself
          // and the rows aren't sorted here.
          onClick: () => onSortByClick(id),
          component: <SearchResults />,
        }))}
      />
    </>
  );
}

/** The bottom padding keeps the last control clear of the floating button. */
const Content = styled.div`
  padding: 0.5rem 0.5rem 3.5rem;
`;

const Summary = styled.div`
  margin-bottom: 0.5rem;
`;

const Heading = styled(T6)`
  display: block;
  margin: 0 0.25rem 0.25rem;
`;
