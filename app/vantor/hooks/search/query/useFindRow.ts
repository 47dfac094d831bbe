import { useApolloClient } from '@apollo/client/react';
import { SearchType } from 'app/types';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useCallback } from 'react';
import { readEntities } from './useLazySearch';

/** Returns a function that finds the row of a data set with a value, which is what posts store. */
export function useFindRow() {
  const client = useApolloClient();
  const { stringifyJSON } = useStringifyJSON();
  return useCallback(
    async (dataSetId: unknown, value: string) => {
      const typeSpecificFilters = stringifyJSON({ data_set_id_i: dataSetId });
      const { data } = await client.query({
        query: SEARCH,
        variables: { input: { searchText: value, type: SearchType.dataSet, typeSpecificFilters } },
      });
      const rows = readEntities(data?.searchWithPagination);
      return rows.find(({ typeSpecificProps }) => String(typeSpecificProps?.value) === value);
    },
    [client, stringifyJSON],
  );
}
