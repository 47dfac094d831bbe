import { routes } from 'app/navigation/routes';

/** The search URL. A hashtag is left unencoded: the search screen reads it from the URL's hash. */
export const searchUrl = (query = '') =>
  `${routes.search}?q=${query.startsWith('#') ? query : encodeURIComponent(query)}`;
