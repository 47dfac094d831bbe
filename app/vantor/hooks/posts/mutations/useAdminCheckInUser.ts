import { ADMIN_CHECK_IN_USER } from 'app/vantor/gql/src/posts/mutation/adminCheckUserIn';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useRefetchViewerInputStats } from '../query/usePostViewerInputStats';
import { postQueue } from './postQueue';

/** Checks a member in at an event. Resolves once the statistics show it. */
export function useAdminCheckInUser(input: { postId: number; userId: number }) {
  const refetchStats = useRefetchViewerInputStats();
  const [send, state] = useAction(ADMIN_CHECK_IN_USER, () => ({
    variables: { input },
    context: { ...postQueue(input.postId), ignoresAnswer: true },
  }));
  const adminCheckInUser = async () => {
    await send();
    await refetchStats();
  };
  return { adminCheckInUser, ...state };
}
