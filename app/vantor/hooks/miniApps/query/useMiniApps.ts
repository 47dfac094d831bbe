import type { GetMiniAppsQuery } from 'app/vantor/gql/generated/operations';
import { GET_MINI_APPS } from 'app/vantor/gql/src/miniApps/query/getMiniApps';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

export type MiniApp = GetMiniAppsQuery['getMiniApps']['apps'][number];

/** The mini apps of a cloud account, page by page. */
export function useMiniApps({ accountId }: { accountId: number }) {
  const { data, ...pager } = useRevalidatedPages(GET_MINI_APPS, {
    variables: { input: { accountId } },
    root: 'getMiniApps',
    list: 'apps',
  });
  return { data: data?.apps, ...pager };
}
