import { routes } from 'app/navigation/routes';
import { matchRoute } from 'app/navigation/routing/matchRoute';

export const ALIAS_PREFIX = '/created';
export const RESERVED = 'This is a reserved system route!';
export const TAKEN = 'This route is already used by a different plugin link in this application';

const allRoutesToMatch = Object.values(routes);

/** Unlike routing, this check tells "/search/" from "/search". */
const isReserved = (path: string) =>
  allRoutesToMatch.some(
    (pattern) => pattern.endsWith('/') === path.endsWith('/') && matchRoute(pattern, path),
  );

/** Compares as routing does, where the first of two matching links would serve both. */
const isTaken = (alias: string, otherAliases: string[]) =>
  otherAliases.some((other) => matchRoute(other, alias));

/** Why a typed alias cannot be used, if it can't. */
export function aliasError(alias: string, otherAliases: string[]) {
  if (isReserved(alias.startsWith('/') ? alias : `/${alias}`)) return RESERVED;
  return isTaken(alias, otherAliases) ? TAKEN : undefined;
}

/** An alias made from a link's label, numbered if another link has it. */
export function generateAlias(label: string, otherAliases: string[]) {
  const slug = label.toLowerCase().replaceAll(' ', '_').replace(/\W/g, '');
  let alias = `${ALIAS_PREFIX}/${slug}`;
  for (let number = 2; isTaken(alias, otherAliases); number++) {
    alias = `${ALIAS_PREFIX}/${slug && `${slug}_`}${number}`;
  }
  return alias;
}
