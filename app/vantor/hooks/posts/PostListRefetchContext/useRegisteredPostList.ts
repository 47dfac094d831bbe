import { NetworkStatus } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { usePostListRefetchContext } from './PostListRefetchContext';

/** Marks a list as freshly loaded whenever one of its requests succeeds. */
export function useRegisteredPostList(key: string, networkStatus: NetworkStatus) {
  const setStatus = usePostListRefetchContext()?.setShouldRefetchPostList;
  const previous = useRef(networkStatus);
  useEffect(() => {
    const hasEnded =
      networkStatus === NetworkStatus.ready && previous.current !== NetworkStatus.ready;
    previous.current = networkStatus;
    if (hasEnded) setStatus?.([{ key, shouldRefetch: false }]);
  }, [key, networkStatus, setStatus]);
}
