import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Translate } from 'app/_translate';
import { type PostListType, usePostListRefetchContext } from 'app/vantor/hooks/posts';
import { postListKey } from 'app/vantor/hooks/posts/query/postListRequest';
import { styled, T7 } from 'lib/styling';
import { useEffect, useMemo, useRef } from 'react';

/** From this age on, in milliseconds, a list is loaded again when it is shown. */
export const REFETCH_TIMEOUT = 600_000;

interface UpdatedListLabelProps {
  /** The list's kind; the inbox has none of its own. */
  type: PostListType | 'notifications';
  roomId?: string | number;
  refetch: () => unknown;
  loading: boolean;
}

/** When the list was loaded last, in Unix seconds. The inbox counts from when it was shown. */
function useLastUpdate({ type, roomId }: Pick<UpdatedListLabelProps, 'type' | 'roomId'>) {
  const lists = usePostListRefetchContext();
  return useMemo(() => {
    if (type === 'notifications') return Math.floor(Date.now() / 1000);
    const key = postListKey({ type, id: roomId });
    return lists?.getPostListRefetchStatus({ key })?.timestamp;
  }, [lists, type, roomId]);
}

/** Tells how old a list is, and loads it again when it is too old. */
export function UpdatedListLabel({ refetch, loading, ...list }: UpdatedListLabelProps) {
  const timestamp = useLastUpdate(list);
  const time = useFormatTimestamp(timestamp, 'h:mm A');

  /** One attempt for each age: while the server is down, a failure must not call for the next. */
  const asked = useRef<number>(undefined);
  useEffect(() => {
    if (loading || !timestamp || asked.current === timestamp) return;
    if (Date.now() - timestamp * 1000 <= REFETCH_TIMEOUT) return;
    asked.current = timestamp;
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

/** Keeps its place while there is no time to tell. */
const Line = styled(T7)`
  display: block;
  min-height: 1rem;
  margin-bottom: 0.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
  text-align: right;
`;
