import { isSameText, lookUp } from 'app/vantor/client/creationLink';
import { ADD_DATA_SET_VALUE } from 'app/vantor/gql/src/forms/mutation/addDataSetValue';
import { GET_DATA_SET } from 'app/vantor/gql/src/forms/query/getDataSet';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { readEntities } from 'app/vantor/hooks/search/query/useLazySearch';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';

export interface NewDataSetEntry {
  value?: string;
  name?: string;
  options: { value: string; key: string }[];
}

/** Adds an entry to a data set. */
export function useAddDataSetValue({ dataSetId }: { dataSetId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const [addDataSetValue, state] = useAction(
    ADD_DATA_SET_VALUE,
    ({ value, name, options }: NewDataSetEntry) => ({
      variables: { input: { dataSetId, value, name, options: stringifyJSON(options) } },
      context: {
        queueKey: `dataSet:${dataSetId}`,
        ...lookUp({
          query: SEARCH,
          variables: {
            input: {
              type: 'dataSet',
              searchText: value?.trim(),
              typeSpecificFilters: stringifyJSON({ data_set_id_i: dataSetId }),
            },
          },
          // A data set has each value only once.
          find: ({ searchWithPagination }) =>
            readEntities(searchWithPagination)
              .filter(({ typeSpecificProps }) =>
                isSameText(String(typeSpecificProps?.value), value),
              )
              .map(() => ({ id: dataSetId })),
          respond: () => true,
        }),
      },
      refetchQueries: [{ query: GET_DATA_SET, variables: { dataSetId } }],
    }),
  );
  return { addDataSetValue, ...state };
}
