import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions/MakeFloatingActionWrapper';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { ScrollAdjustableTabHeaderVisibilityContextProvider } from 'app/_components/ScrollAdjustableTabHeader/VisibilityContext';
import { styled } from 'lib/styling';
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
          <Backing>
            <SearchSubscribeButton />
          </Backing>
        </MakeFloatingActionWrapper>
      </ScrollAdjustableTabHeaderVisibilityContextProvider>
    </SearchViewContextProvider>
  </SearchContextProvider>
);

/** The button is transparent, and floats over the filters and results. */
const Backing = styled.div`
  display: flex;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;
