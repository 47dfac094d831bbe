/*
 * Draws the search screen's header, with the subscribe button and the keyword form. The form shows
 * the keyword from the search context as plain text and hands changes back, after a pause in
 * typing or at once on submit. Submitting also switches to the results.
 */
import { faSearch } from '@fortawesome/free-solid-svg-icons';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { useStandInText } from 'app/_components/SearchStandIn';
import { useHistory } from 'app/_helpers/history';
import { decodeFormValue } from 'app/_helpers/searchEncoding';
import { useTranslate } from 'app/_translate';
import { HeaderTile } from 'app/_views/ListViews/ListHeaders/HeaderTile';
import { ListHeader } from 'app/_views/ListViews/ListHeaders/ListHeader';
import { isToType } from 'app/navigation/HeaderNav/searchUrl';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import { AlternateSearchLink } from 'app/plugins/AlternateSearchLink/AlternateSearchLink';
import { Icon } from 'lib/components/Icon';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { type FormEvent, useEffect } from 'react';
import { SearchListView } from './SearchContext/searchState';
import { SearchSubscribeButton } from './SearchSubscribeButton';
import { useSearchViewContextState } from './SearchViewContext/SearchViewContext';

export function SearchListHeader() {
  const name = useTranslate({ id: 'search_header' });
  return (
    <>
      <title>{name}</title>
      <ListHeader
        name={name}
        topLeftComponent={
          <HeaderTile>
            <Icon icon={faSearch} />
          </HeaderTile>
        }
        topRightComponent={
          <SubscribeBox>
            <SearchSubscribeButton withText />
          </SubscribeBox>
        }
        bottomComponent={
          <Bottom>
            <KeywordForm />
            <AlternateSearchLink />
          </Bottom>
        }
      />
    </>
  );
}

function KeywordForm() {
  const { keyword, keywordInputRef, onKeywordChange, onSearch, viewType, loading } =
    useSearchViewContextState();
  const { setShouldRefetchList } = useSplitPaneActions();
  const placeholder = useTranslate({ id: 'enter_keyword' });
  // Names both the form and its button, which shows only an icon.
  const searchLabel = useTranslate({ id: 'search' });
  // The context holds the keyword as the search string spells it, so "two+words" has to be shown
  // as "two words". `submit` compares with this decoded text too; against the raw keyword, an
  // untouched input could look changed.
  const text = decodeFormValue(keyword);
  useStandInText(keywordInputRef, onKeywordChange);
  const { location } = useHistory();
  // Depends on the location, so navigating here again focuses the input even if the header is
  // already mounted.
  useEffect(() => {
    if (isToType(location)) keywordInputRef.current?.focus();
  }, [location, keywordInputRef]);

  const submit = (event: FormEvent) => {
    // Without this the browser would submit the form itself and reload the page.
    event.preventDefault();
    // Enter may come before the debounce; don't search for the previous keyword first.
    const typed = keywordInputRef.current?.value ?? text;
    // A new keyword changes the search string, but an unchanged one leaves the search as it was,
    // so a reload has to be signalled; `SearchResults` acts on it. Nothing is signalled from the
    // filters, or while a search is still loading.
    if (typed !== text) onKeywordChange(typed);
    // Repeating the search on screen gets fresh results, or retries after a failure.
    else if (viewType === SearchListView.results && !loading) setShouldRefetchList(true);
    // Needed in either case: from the filters, this brings up the results even if the keyword is
    // the same.
    onSearch();
  };
  return (
    <Form role="search" aria-label={searchLabel} onSubmit={submit}>
      <DebouncedClearableInput
        inputRef={keywordInputRef}
        value={text}
        placeholder={placeholder}
        aria-label={placeholder}
        onChange={onKeywordChange}
      />
      <SearchButton width="2.5rem" rightIcon={faSearch} aria-label={searchLabel} />
    </Form>
  );
}

const SubscribeBox = styled.div`
  min-width: 6.8125rem;
`;

const Bottom = styled.div`
  width: 100%;
`;

const Form = styled.form`
  display: flex;
  gap: 0.5rem;
  width: 100%;
`;

/**
 * Keeps its width, however little room the input leaves.
 */
const SearchButton = styled(Button)`
  flex: none;
`;
