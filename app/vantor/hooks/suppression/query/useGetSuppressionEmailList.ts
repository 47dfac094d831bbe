import { useQuery } from '@apollo/client/react';
import type { GetSuppressionEmailListQuery } from 'app/vantor/gql/generated/operations';
import { GET_SUPPRESSION_EMAIL_LIST } from 'app/vantor/gql/src/suppression/query/getSuppressionEmailList';

export type SuppressionEntry = GetSuppressionEmailListQuery['getSuppressionEmailList'][number];

/** The addresses that get no notifications, fetched anew on mount. Undefined until loaded. */
export function useGetSuppressionEmailList() {
  const { loading, error, data, refetch } = useQuery(GET_SUPPRESSION_EMAIL_LIST, {
    fetchPolicy: 'network-only',
  });
  return { loading, error, data: data?.getSuppressionEmailList, refetch };
}
