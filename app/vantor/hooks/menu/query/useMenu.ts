import { useQuery } from '@apollo/client/react';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import type { MyMenu } from '../MyMenu';

/** The member's menu. */
export function useMenu() {
  const { loading, error, data, refetch } = useQuery(GET_MY_MENU);
  return { loading, error, data: data?.getMyMenu as MyMenu | undefined, refetch };
}
