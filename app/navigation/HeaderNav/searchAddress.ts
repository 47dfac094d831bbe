import { routes } from 'app/navigation/routes';

/** The address of a search. A hashtag stays the address's fragment, where the search screen looks for it. */
export const searchAddress = (query = '') =>
  `${routes.search}?q=${query.startsWith('#') ? query : encodeURIComponent(query)}`;
