import { useApolloClient } from '@apollo/client/react';
import { GET_MY_MENU } from 'app/vantor/gql/src/menu/query/getMyMenu';
import { useFetchLatest } from 'app/vantor/hooks/shared/useFetchLatest';
import { useQuery } from 'app/vantor/polyfill/useQuery';
import { asapScheduler, observeOn } from 'rxjs';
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

/** Returns a function that calls back with the cached menu, now and whenever it has changed. */
export function useFollowMenu() {
  const client = useApolloClient();
  return (onMenu: (menu: MyMenu) => void) => {
    const menus = client.watchQuery({ query: GET_MY_MENU, fetchPolicy: 'cache-only' });
    // The cache can't end a subscription while it notifies it.
    const subscription = menus.pipe(observeOn(asapScheduler)).subscribe(({ data }) => {
      if (data?.getMyMenu) onMenu(data.getMyMenu as MyMenu);
    });
    return () => subscription.unsubscribe();
  };
}
