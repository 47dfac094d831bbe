import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions';
import {
  ScrollAdjustableTabHeader,
  ScrollAdjustableTabHeaderVisibilityContextProvider,
} from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeaderIndex';
import { SearchContextProvider } from './SearchContext/SearchContextProvider';
import { SearchList } from './SearchList';
import { SearchListHeader } from './SearchListHeader';
import { SearchSubscribeButton } from './SearchSubscribeButton';
import { SearchViewContextProvider } from './SearchViewContext/SearchViewContext';

/** The search screen's list pane. */
export const SearchPostList = () => (
  <SearchContextProvider>
    <SearchViewContextProvider>
      <ScrollAdjustableTabHeaderVisibilityContextProvider>
        <ScrollAdjustableTabHeader
          headerComponent={<SearchListHeader />}
          contentComponent={<SearchList />}
        />
        <MakeFloatingActionWrapper>
          <SearchSubscribeButton />
        </MakeFloatingActionWrapper>
      </ScrollAdjustableTabHeaderVisibilityContextProvider>
    </SearchViewContextProvider>
  </SearchContextProvider>
);
