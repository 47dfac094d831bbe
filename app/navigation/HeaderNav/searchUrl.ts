import { escapeKeyword } from 'app/_helpers/searchEncoding';
import { routes } from 'app/navigation/routes';

/** The search URL. A hashtag keeps its "#": the search screen reads it from the URL's hash. */
export const searchUrl = (query = '') =>
  `${routes.search}?q=${query.startsWith('#') ? escapeKeyword(query) : encodeURIComponent(query)}`;

export const hasFlag = ({ state }: { state?: unknown }, name: string) =>
  typeof state === 'object' && state !== null && Reflect.get(state, name) === true;

/** Whether somebody opened the search to type, with the router state `{ focus: true }`. */
export const isToType = (location: { state?: unknown }) => hasFlag(location, 'focus');
