import { useQuery } from '@apollo/client/react';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';

/** The signed-in member's record. Inside the signed-in shell it is set from the first render. */
export function useUser({ skip = false } = {}) {
  const { loading, error, data } = useQuery(GET_USER, { skip });
  return { loading, error, data: data?.getMySettings };
}
