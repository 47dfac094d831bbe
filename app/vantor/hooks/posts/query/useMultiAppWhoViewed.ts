import { GET_MULTI_APP_WHO_VIEWED } from 'app/vantor/gql/src/posts/query/getMultiAppWhoViewed';
import { parseId } from 'app/vantor/hooks/shared/parseId';
import { useLazyQuery } from 'app/vantor/polyfill';
import { useCallback } from 'react';

interface Report {
  postId: string | number;
  /** Receives the report. */
  email: string;
}

/** Requests an emailed report of who viewed a post. Every call hits the server. */
export function useMultiAppWhoViewed() {
  const [run, { data, loading, error }] = useLazyQuery(GET_MULTI_APP_WHO_VIEWED, {
    fetchPolicy: 'network-only',
  });
  const getMultiAppWhoViewed = useCallback(
    async ({ postId, email }: Report) => {
      const result = await run({ variables: { input: { postId: parseId(postId), email } } });
      return result?.getMultiAppWhoViewed;
    },
    [run],
  );
  return { data: data?.getMultiAppWhoViewed, loading, error, getMultiAppWhoViewed };
}
