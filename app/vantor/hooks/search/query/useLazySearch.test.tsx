import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react';
import type { SearchWithPaginationQueryVariables } from 'app/vantor/gql/generated/operations';
import { StaticSettingsProvider, type useSettings } from 'lib/ui';
import type { ReactNode } from 'react';
import { delay, of } from 'rxjs';
import { expect, test } from 'vitest';
import { useLazySearch } from './useLazySearch';

const PAGES = 2;
const settings = { app: {} } as ReturnType<typeof useSettings>['settings'];

/** A fake server that repeats the first result on every page. */
function setUp() {
  const requests: string[] = [];
  const link = new ApolloLink(({ variables }) => {
    const { input, cursor } = variables as SearchWithPaginationQueryVariables;
    const page = (cursor?.page ?? 0) + 1;
    requests.push(`${input.searchText}${page}`);
    const results = [...new Set([1, page])].map((id) => ({
      id: `user-${id}`,
      label: input.searchText,
      typeSpecificProps: `{"id":${id}}`,
    }));
    const response = { results, cursor: { page, hasMore: page < PAGES } };
    return of({ data: { searchWithPagination: response } }).pipe(delay(10 * page));
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StaticSettingsProvider settings={settings}>
      <ApolloProvider client={client}>{children}</ApolloProvider>
    </StaticSettingsProvider>
  );
  const { result } = renderHook(() => useLazySearch({ type: 'user' }), { wrapper });
  return { requests, result };
}

test('paginates to the last page, and refetches when the same text is searched again', async () => {
  const { requests, result } = setUp();
  const found = () => result.current.data?.map(({ typeSpecificProps }) => typeSpecificProps?.id);

  await act(() => result.current.search('jun'));
  await act(() => result.current.fetchMore());
  await act(() => result.current.fetchMore());
  expect(found()).toEqual([1, 2]);

  await act(() => result.current.search('jun'));
  expect(found()).toEqual([1]);
  expect(result.current).toMatchObject({ loading: false, loadingFetchMore: false });
  expect(requests).toEqual(['jun1', 'jun2', 'jun1']);

  await act(() => Promise.all([result.current.fetchMore(), result.current.search('ada')]));
  expect(result.current.data?.map(({ label }) => label)).toEqual(['ada']);
});
