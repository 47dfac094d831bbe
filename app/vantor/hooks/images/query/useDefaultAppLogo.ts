import { GET_DEFAULT_APP_LOGO } from 'app/vantor/gql/src/images/query/getDefaultAppLogo';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** The URL of the logo that an organisation starts with. */
export function useDefaultAppLogo() {
  const { loading, error, data } = useQuery(GET_DEFAULT_APP_LOGO);
  return { loading, error, data, logo: data?.getDefaultAppLogo };
}
