import { useHistory } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { RedirectHome } from './RedirectHome';

/** Redirects home from an unknown URL, with an error toast. */
export function RouteNotFoundToastMessage({ errorMessage }: { errorMessage?: string }) {
  const { pathname, search } = useHistory().location;
  const url = `${pathname}${search}`;
  const notFound = useTranslate({ id: 'route_not_found', extraProps: { url } });
  return <RedirectHome message={errorMessage || notFound} />;
}
