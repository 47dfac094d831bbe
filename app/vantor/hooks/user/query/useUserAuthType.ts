import { GET_USER_AUTH_TYPE } from 'app/vantor/gql/src/users/query/getUserAuthType';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** How a member signs in: "local" means with a password stored on the organisation's server. */
export function useUserAuthType({ userId }: { userId: number }) {
  const { loading, error, data } = useQuery(GET_USER_AUTH_TYPE, { variables: { userId } });
  return { loading, error, data: data?.getUserAuthType };
}
