import { isNamed } from 'app/vantor/client/creationLink';
import type {
  SearchByTypeInput,
  SearchWithPaginationQuery,
} from 'app/vantor/gql/generated/operations';
import { SEARCH } from 'app/vantor/gql/src/search/query/searchWithPagination';
import { idOf } from './entityRecords';
import type { SearchEntity } from './SearchEntity';

/** For `lookUp`: where to find a record that only the search lists. */
export const searchForNamed = (
  type: SearchByTypeInput['type'],
  name: string,
  /** What the search doesn't say of a new record. */
  rest: object = {},
) => ({
  query: SEARCH,
  variables: { input: { type, searchText: name } },
  find: ({ searchWithPagination }: SearchWithPaginationQuery) =>
    (searchWithPagination.results as SearchEntity[])
      .map((entity) => ({ ...rest, id: idOf(entity), name: entity.label }))
      .filter(isNamed(name)),
});
