import { REINDEX_GROUPS } from 'app/vantor/gql/src/groups/mutation/reindexGroups';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Has the server reindex all groups. */
export function useReindexGroups() {
  const [reindexGroups, state] = useAction(REINDEX_GROUPS, () => ({
    variables: {},
    context: { ignoresAnswer: true },
  }));
  return { reindexGroups, ...state };
}
