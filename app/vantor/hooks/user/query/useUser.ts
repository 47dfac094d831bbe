import { useQuery } from '@apollo/client/react';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';

interface Options {
  skip?: boolean;
  /** Asks the organisation's own server, whichever back end is in use, and leaves the cache alone. */
  fromOwnServer?: boolean;
}

/** The signed-in member's record. Inside the signed-in shell it is set from the first render. */
export function useUser({ skip = false, fromOwnServer = false }: Options = {}) {
  const { loading, error, data } = useQuery(GET_USER, {
    skip,
    ...(fromOwnServer && { fetchPolicy: 'no-cache', context: { isManaged: false } }),
  });
  return { loading, error, data: data?.getMySettings };
}
