import { useQuery } from '@apollo/client/react';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import type { MyMenu } from '../MyMenu';

/** The member's menu. */
export function useMenu() {
  const { loading, error, data, refetch } = useQuery(GET_MY_MENU);
  return { loading, error, data: data?.getMyMenu as MyMenu | undefined, refetch };
}

/** Returns a function that fetches the menu as the server has it now. */
export function useFetchMenu() {
  const fetch = useFetchLatest(GET_MY_MENU);
  return async () => (await fetch({}))?.getMyMenu as MyMenu | undefined;
}
