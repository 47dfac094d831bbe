import { GET_ALL_NEWSLETTERS } from 'app/vantor/gql/src/newsletters/query/getAllNewsletters';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';
import type { Newsletter } from '../Newsletter';

const none: Newsletter[] = [];

/** Every newsletter of the organisation, for its administrators. */
export function useAllNewsletters() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_ALL_NEWSLETTERS);
  return { loading, error, data: (data?.getAllNewsletters ?? none) as Newsletter[], refetch };
}
