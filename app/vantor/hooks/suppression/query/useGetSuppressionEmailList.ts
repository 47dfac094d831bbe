import type { GetSuppressionEmailListQuery } from 'app/vantor/gql/generated/operations';
import { GET_SUPPRESSION_EMAIL_LIST } from 'app/vantor/gql/src/suppression/query/getSuppressionEmailList';
import { useRevalidatedQuery } from 'app/vantor/hooks/shared/useRevalidatedQuery';

export type SuppressionEntry = GetSuppressionEmailListQuery['getSuppressionEmailList'][number];

/** The addresses that get no notifications. Undefined until loaded. */
export function useGetSuppressionEmailList() {
  const { loading, error, data, refetch } = useRevalidatedQuery(GET_SUPPRESSION_EMAIL_LIST);
  return { loading, error, data: data?.getSuppressionEmailList, refetch };
}
