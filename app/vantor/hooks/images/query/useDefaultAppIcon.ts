import { GET_DEFAULT_APP_ICON } from 'app/vantor/gql/src/images/query/getDefaultAppIcon';
import { useQuery } from 'app/vantor/polyfill/useQuery';

/** The URL of the icon that an organisation starts with. */
export function useDefaultAppIcon() {
  const { loading, error, data } = useQuery(GET_DEFAULT_APP_ICON);
  return { loading, error, data, icon: data?.getDefaultAppIcon };
}
