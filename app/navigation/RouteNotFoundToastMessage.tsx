import { useHistory } from 'app/_helpers/history';
import { RedirectHome } from './RedirectHome';

/** Redirects home from an unknown URL, with an error toast. */
export function RouteNotFoundToastMessage({ errorMessage }: { errorMessage?: string }) {
  const { pathname, search } = useHistory().location;
  return (
    <RedirectHome
      message={errorMessage || `Route not found: "${pathname}${search}." Redirected home.`}
    />
  );
}
