import { useQuery } from '@apollo/client/react';
import { GET_USER } from 'app/vantor/gql/src/users/query/getUser';

/** The signed-in member's own record. Below the signed-in shell it is there from the first render. */
export function useUser() {
  const { loading, error, data } = useQuery(GET_USER);
  return { loading, error, data: data?.getMySettings };
}
