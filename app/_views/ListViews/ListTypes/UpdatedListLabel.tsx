import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate } from 'app/_translate';
import { usePostListRefetchContext } from 'app/vantor/hooks/posts/PostListRefetchContext/PostListRefetchContext';
import type { PostListType } from 'app/vantor/hooks/posts/query/postListRequest';
import { postListKey } from 'app/vantor/hooks/posts/query/postListRequest';
import { styled, T7 } from 'lib/styling';
import { useEffect, useMemo, useRef } from 'react';

/** A list older than this many milliseconds is refetched when it is shown. */
const REFETCH_TIMEOUT = 600_000;

interface UpdatedListLabelProps {
  /** The inbox has no `PostListType`, hence the extra value. */
  type: PostListType | 'notifications';
  roomId?: string | number;
  refetch: () => unknown;
  loading: boolean;
}

/** When the list was last fetched, in Unix seconds. For the inbox, when it was shown. */
function useLastUpdate({ type, roomId }: Pick<UpdatedListLabelProps, 'type' | 'roomId'>) {
  const lists = usePostListRefetchContext();
  return useMemo(() => {
    if (type === 'notifications') return Math.floor(Date.now() / 1000);
    const key = postListKey({ type, id: roomId });
    return lists?.getPostListRefetchStatus({ key })?.timestamp;
  }, [lists, type, roomId]);
}

/** Shows when a list was last updated, and refetches it when it is stale. */
export function UpdatedListLabel({ refetch, loading, ...list }: UpdatedListLabelProps) {
  const timestamp = useLastUpdate(list);
  const time = useFormatTimestamp(timestamp, 'h:mm A');

  /** One attempt per timestamp, to avoid a refetch loop while the server is down. */
  const refetchedFor = useRef<number>(undefined);
  useEffect(() => {
    if (loading || !timestamp || refetchedFor.current === timestamp) return;
    if (Date.now() - timestamp * 1000 <= REFETCH_TIMEOUT) return;
    refetchedFor.current = timestamp;
    refetch();
  }, [timestamp, loading, refetch]);

  return (
    <Line>
      {time && (
        <>
          <Translate id="updated" /> {time}
        </>
      )}
    </Line>
  );
}

/** Keeps its height while empty, to avoid a layout shift. */
const Line = styled(T7)`
  display: block;
  min-height: 1rem;
  margin-bottom: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: right;
`;
