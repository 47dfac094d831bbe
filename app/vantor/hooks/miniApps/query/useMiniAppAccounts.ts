import { GET_MINI_APP_ACCOUNTS } from 'app/vantor/gql/src/miniApps/query/getMiniAppAccounts';
import type { Position } from 'app/vantor/hooks/shared/laterPages';
import { useRevalidatedPages } from 'app/vantor/hooks/shared/useRevalidatedPages';

const variablesAt = (_: unknown, cursor: Position) => ({ cursor });

/** The cloud accounts that host mini apps, page by page. */
export function useMiniAppAccounts() {
  const { data, ...pager } = useRevalidatedPages(GET_MINI_APP_ACCOUNTS, {
    root: 'getMiniAppAccounts',
    list: 'accounts',
    variablesAt,
  });
  return { data: data?.accounts, ...pager };
}
