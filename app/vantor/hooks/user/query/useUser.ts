import { useApolloClient } from '@apollo/client/react';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';
import { refreshQuery } from 'app/vantor/hooks/shared/refreshQuery';
import { useSharedQuery } from 'app/vantor/hooks/shared/useSharedQuery';
import { useQuery } from 'app/vantor/polyfill/useQuery';

interface Options {
  skip?: boolean;
}

/** The menu reloads the record through `useRefreshUser`, whose failure costs nobody their screen. */
const context = { refetchOnReconnect: false };

/** The signed-in member's record. Inside the signed-in shell it is set from the first render. */
export function useUser(options?: Options) {
  const { loading, error, data } = useSharedQuery(GET_USER, { ...options, context });
  return { loading, error, data: data?.getMySettings };
}

/** Returns a function that reloads the member's record, for when their rights may have changed. */
export function useRefreshUser() {
  const client = useApolloClient();
  return () => refreshQuery(client, GET_USER);
}

/** The same from the organisation's own server, whichever back end is in use. Never cached. */
export function useUserOfOwnServer({ skip }: Options) {
  const { data } = useQuery(GET_USER, {
    skip,
    fetchPolicy: 'no-cache',
    context: { ...context, isManaged: false },
  });
  return { data: data?.getMySettings };
}
