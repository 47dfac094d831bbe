import { deletion } from 'app/vantor/client/deletionLink';
import { REMOVE_FROM_BLACKLIST } from 'app/vantor/gql/src/blacklist/mutation/removeFromBlacklist';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Unblocks a sender, whose entry stays in the cached list as deleted. */
export function useRemoveFromBlacklist({ id }: { id: number }) {
  const [removeFromBlacklist, state] = useAction(REMOVE_FROM_BLACKLIST, () => ({
    variables: { id },
    context: deletion({ __typename: 'BlacklistEntry', id, deleted: true }),
  }));
  return { removeFromBlacklist, ...state };
}
