import { GET_ATTACHMENT } from 'app/vantor/gql/src/attachment/query/getAttachment';
import { useLazyQuery } from 'app/vantor/polyfill';
import { useCallback } from 'react';

/** Reads a file's record anew when it is needed; its addresses hold for a while only. */
export function useLazyAttachment() {
  const [run, { loading, error, data }] = useLazyQuery(GET_ATTACHMENT, {
    fetchPolicy: 'network-only',
  });
  const getAttachment = useCallback(
    (variables: { attachmentId: number }) => run({ variables }),
    [run],
  );
  return { getAttachment, loading, error, data: data?.getAttachment };
}
