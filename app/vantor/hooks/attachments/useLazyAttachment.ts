import { GET_ATTACHMENT } from 'app/vantor/gql/src/attachment/query/getAttachment';
import { useLazyQuery } from 'app/vantor/polyfill/useLazyQuery';
import { useCallback } from 'react';

/** Fetches an attachment on demand. Bypasses the cache, because its URLs expire. */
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
