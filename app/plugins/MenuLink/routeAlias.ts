import { routes } from 'app/navigation/routes';
import { matchRoute } from 'app/navigation/routing/matchRoute';
import { hasOwnRoute } from 'app/navigation/routing/resolveRoute';

export const ALIAS_PREFIX = '/created';
export const RESERVED = 'alias_reserved';
export const TAKEN = 'alias_taken';

const allRoutesToMatch = Object.values(routes);

/** Also asks the route table, whose redirects and prefix routes win over any link. */
const isReserved = (path: string) =>
  allRoutesToMatch.some((pattern) => matchRoute(pattern, path)) || hasOwnRoute(path);

/** Compares as routing does, where the first of two matching links would serve both. */
const isTaken = (alias: string, otherAliases: string[]) =>
  otherAliases.some((other) => matchRoute(other, alias));

/** Why a typed alias cannot be used, if it can't. */
export function aliasError(alias: string, otherAliases: string[]) {
  if (isReserved(alias.startsWith('/') ? alias : `/${alias}`)) return RESERVED;
  return isTaken(alias, otherAliases) ? TAKEN : undefined;
}

/** An alias made from a link's label, numbered if it is taken or reserved. */
export function generateAlias(label: string, otherAliases: string[]) {
  const slug = label.toLowerCase().replaceAll(' ', '_').replace(/\W/g, '');
  // No number would get past a pattern such as "/created/:id".
  const fixed = otherAliases.filter((other) => !/(^|\/):/.test(other));
  let alias = `${ALIAS_PREFIX}/${slug}`;
  for (let number = 2; aliasError(alias, fixed); number++) {
    alias = `${ALIAS_PREFIX}/${slug && `${slug}_`}${number}`;
  }
  return alias;
}
