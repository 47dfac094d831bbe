import { SEND_POST_VIEWS_REPORT } from 'app/vantor/gql/src/posts/mutation/sendPostViewsReport';
import { useAction } from 'app/vantor/hooks/shared/useAction';

/** Has the server mail a CSV of who has read a post. */
export function useSendPostViewsReport({ postId }: { postId: number }) {
  const [sendPostViewsReport, state] = useAction(SEND_POST_VIEWS_REPORT, (email: string) => ({
    variables: { input: { postId, email } },
  }));
  return { sendPostViewsReport, ...state };
}
