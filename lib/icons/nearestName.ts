import { iconAliases } from './iconAliases';

const LAST_WORD = /([A-Z][a-z]*|\d+)$/;

/**
 * Resolves a stored icon key to an available icon: the key itself, its alias, or a more general
 * name. For example, "faUserHeadset" falls back to "faUser".
 */
export function nearestName(key: string, isKnown: (name: string) => boolean): string | undefined {
  const name = iconAliases[key] ?? key;
  if (isKnown(name)) return name;
  const general = key.replace(LAST_WORD, '');
  // Don't shorten an acronym ("faABC") to a single-letter icon.
  if (general === key || general.length <= 'faX'.length) return undefined;
  return nearestName(general, isKnown);
}
