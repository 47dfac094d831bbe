import { GET_MULTI_APP_WHO_VIEWED } from 'app/vantor/gql/src/posts/query/getMultiAppWhoViewed';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useReportRequest } from 'app/vantor/hooks/shared/useReportRequest';

interface Report {
  postId: string | number;
  /** Receives the report. */
  email: string;
}

/** Requests an emailed report of who viewed a post. */
export function useMultiAppWhoViewed() {
  const request = useReportRequest(GET_MULTI_APP_WHO_VIEWED);
  const getMultiAppWhoViewed = ({ postId, email }: Report) =>
    request({ input: { postId: parseId(postId), email } });
  return { getMultiAppWhoViewed };
}
