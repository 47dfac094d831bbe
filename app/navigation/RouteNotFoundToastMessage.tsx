import { useHistory } from 'app/_helpers/history';
import { RedirectHome } from './RedirectHome';

/** Sends the member home from an address that nothing serves. */
export function RouteNotFoundToastMessage({ errorMessage }: { errorMessage?: string }) {
  const { pathname, search } = useHistory().location;
  return (
    <RedirectHome
      message={errorMessage || `Route not found: "${pathname}${search}." Redirected home.`}
    />
  );
}
