import { NetworkStatus } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { usePostListRefetchContext } from './PostListRefetchContext';

/**
 * Marks a list as freshly loaded whenever one of its requests succeeds. The first one already registers
 * it, since its response may lack what changes meanwhile.
 */
export function useRegisteredPostList(key: string, networkStatus: NetworkStatus) {
  const setStatus = usePostListRefetchContext()?.setShouldRefetchPostList;
  const previous = useRef(networkStatus);
  useEffect(() => {
    const hasEnded =
      networkStatus === NetworkStatus.ready && previous.current !== NetworkStatus.ready;
    previous.current = networkStatus;
    if (hasEnded || networkStatus === NetworkStatus.loading)
      setStatus?.([{ key, shouldRefetch: false }]);
  }, [key, networkStatus, setStatus]);
}
