import { useQuery } from '@apollo/client/react';
import type { GetMiniAppsQuery } from 'app/vantor/gql/generated/operations';
import { GET_MINI_APPS } from 'app/vantor/gql/src/miniApps/query/getMiniApps';
import { useCursorPager } from 'app/vantor/hooks/shared/useCursorPager';

export type MiniApp = GetMiniAppsQuery['getMiniApps']['apps'][number];

/** The mini apps of a cloud account, page by page. */
export function useMiniApps({ accountId }: { accountId: number }) {
  const query = useQuery(GET_MINI_APPS, {
    variables: { input: { accountId } },
    notifyOnNetworkStatusChange: true,
  });
  const { loading, error } = query;
  const { data, ...pager } = useCursorPager(query, { root: 'getMiniApps', list: 'apps' });
  return { loading, error, data: data?.apps, ...pager };
}
