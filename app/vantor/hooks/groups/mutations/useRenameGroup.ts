import { setting } from 'app/vantor/client/queueLink';
import { RENAME_GROUP } from 'app/vantor/gql/src/groups/mutation/renameGroup';
import { GET_GROUPS } from 'app/vantor/gql/src/groups/query/getGroups';
import { useAction } from 'app/vantor/hooks/shared/useAction';

const UNFILTERED = { input: { searchValue: '' } };

/** Renames a group, which then is the last in the cached list of all groups. */
export function useRenameGroup({ groupId }: { groupId: number }) {
  const [renameGroup, state] = useAction(RENAME_GROUP, ({ name }: { name: string }) => ({
    variables: { input: { groupId, name } },
    context: setting(`group:${groupId}`),
    update: (cache, { data }) => {
      const renamed = data?.renameGroup;
      if (!renamed) return;
      cache.updateQuery({ query: GET_GROUPS, variables: UNFILTERED }, (cached) => {
        if (!cached) return;
        const others = cached.getGroups.groups.filter(({ id }) => id !== groupId);
        return { getGroups: { ...cached.getGroups, groups: [...others, renamed] } };
      });
    },
  }));
  return { renameGroup, ...state };
}
