import type { savedSearchFieldsFragment } from 'app/vantor/gql/generated/operations';
import { GET_SAVED_SEARCH } from 'app/vantor/gql/src/search/query/getSavedSearch';
import { useQuery } from 'app/vantor/polyfill/useQuery';

export interface SavedSearch extends Omit<savedSearchFieldsFragment, 'typeSpecificProps'> {
  /** For display: `keyword`, `selectedForm`, and the other filters by label. */
  typeSpecificProps?: Record<string, string> | null;
}

/** The member's saved search with this id or search string. */
export function useSavedSearch({ id, searchValue }: { id?: number; searchValue?: string }) {
  const { data, loading, error } = useQuery(GET_SAVED_SEARCH, {
    variables: { input: { id, searchValue } },
  });
  return { data: (data?.getSavedSearch ?? undefined) as SavedSearch | undefined, loading, error };
}
