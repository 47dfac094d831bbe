import { useMemo } from 'react';

interface QueryState<Data> {
  loading: boolean;
  error?: Error;
  data: Data;
}

/** Joins the queries for who has read a post or comment and who has not, for the views menu. */
export function useViewsAndUnreads<View, Unread>(
  viewed: QueryState<{ total: number; views: View[] } | undefined>,
  unread: QueryState<{ total: number; unreads: Unread[] }>,
) {
  const data = useMemo(
    () => ({
      totalViews: viewed.data?.total,
      views: viewed.data?.views ?? [],
      totalUnreads: unread.data.total,
      unreads: unread.data.unreads,
    }),
    [viewed.data, unread.data],
  );
  return {
    loading: viewed.loading || unread.loading,
    viewsError: viewed.error,
    unreadsError: unread.error,
    data,
  };
}
