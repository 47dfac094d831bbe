import { useMutation } from '@apollo/client/react';
import { REINDEX_INDIVIDUAL } from 'app/vantor/gql/src/search/mutation/reindexIndividual';
import { useCallback } from 'react';

/** Reindexes one record in the server's search index. */
export function useReindexIndividual() {
  const [mutate, { loading, error }] = useMutation(REINDEX_INDIVIDUAL);
  const reindexIndividual = useCallback(
    ({ type, id }: { type: string; id: number }) => mutate({ variables: { input: { type, id } } }),
    [mutate],
  );
  return { reindexIndividual, loading, error };
}
