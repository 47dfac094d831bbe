import { ADMIN_SET_VIEWER_INPUT } from 'app/vantor/gql/src/posts/mutation/adminSetViewerInput';
import { useAction } from 'app/vantor/hooks/shared/useAction';
import { useStringifyJSON } from 'app/vantor/polyfill/useStringifyJSON';
import { useRefetchViewerInputStats } from '../query/usePostViewerInputStats';
import { postQueue } from './postQueue';

/** Answers a post's question for another member. Resolves once the statistics show it. */
export function useAdminSetViewerInput({ postId, userId }: { postId: number; userId: number }) {
  const { stringifyJSON } = useStringifyJSON();
  const refetchStats = useRefetchViewerInputStats();
  const [send, state] = useAction(ADMIN_SET_VIEWER_INPUT, (answer: unknown) => ({
    variables: { input: { postId, userId, value: stringifyJSON(answer) } },
    context: { ...postQueue(postId), ignoresAnswer: true },
  }));
  const adminSetViewerInput = async ({ newValue }: { newValue: unknown }) => {
    await send(newValue);
    await refetchStats();
  };
  return { adminSetViewerInput, ...state };
}
