import { REINDEX_INDIVIDUAL } from 'app/vantor/gql/src/search/mutation/reindexIndividual';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Reindexes one record in the server's search index. */
export function useReindexIndividual() {
  const [reindexIndividual, state] = useAction(
    REINDEX_INDIVIDUAL,
    ({ type, id }: { type: string; id: number }) => ({
      variables: { input: { type, id } },
      context: { ignoresAnswer: true },
    }),
  );
  return { reindexIndividual, ...state };
}
