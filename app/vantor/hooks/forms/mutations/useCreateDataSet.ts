import { isNamed, lookUp } from 'app/vantor/client/creationLink';
import { CREATE_DATA_SET } from 'app/vantor/gql/src/forms/mutation/createDataSet';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { idOf } from 'app/vantor/hooks/search/entityRecords';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { useAction } from 'app/vantor/hooks/shared/useAction';

const newDataSet = { __typename: 'DataSet', description: '', totalDataCount: 0 };

/** Creates an empty data set. */
export function useCreateDataSet() {
  const [createDataSet, state] = useAction(CREATE_DATA_SET, ({ name }: { name: string }) => ({
    variables: { name },
    context: lookUp({
      query: SEARCH,
      variables: { input: { type: 'dataSetName', searchText: name } },
      find: ({ searchWithPagination }) =>
        (searchWithPagination.results as SearchEntity[])
          .map((entity) => ({ ...newDataSet, id: idOf(entity), name: entity.label }))
          .filter(isNamed(name)),
    }),
  }));
  return { createDataSet, ...state };
}
