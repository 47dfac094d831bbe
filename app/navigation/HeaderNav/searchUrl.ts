import { escapeKeyword } from 'app/_helpers/searchEncoding';
import { routes } from 'app/navigation/routes';

/** The search URL. A hashtag keeps its "#": the search screen reads it from the URL's hash. */
export const searchUrl = (query = '') =>
  `${routes.search}?q=${query.startsWith('#') ? escapeKeyword(query) : encodeURIComponent(query)}`;
