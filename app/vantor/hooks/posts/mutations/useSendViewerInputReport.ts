import { SEND_VIEWER_INPUT_REPORT } from 'app/vantor/gql/src/posts/mutation/sendViewerInputReport';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Has the server mail a CSV of the answers to a post's question. */
export function useSendViewerInputReport({ postId }: { postId: number }) {
  const [sendViewerInputReport, state] = useAction(SEND_VIEWER_INPUT_REPORT, (email: string) => ({
    variables: { input: { postId, email } },
  }));
  return { sendViewerInputReport, ...state };
}
