import { otherNames } from './otherNames';

const LAST_WORD = /([A-Z][a-z]*|\d+)$/;

/**
 * The name of the icon for a stored key: its own, that of a stand-in, or that of something more general.
 * A "faUserHeadset" that the set lacks is at least a user.
 */
export function nearestName(key: string, isKnown: (name: string) => boolean): string | undefined {
  const name = otherNames[key] ?? key;
  if (isKnown(name)) return name;
  const general = key.replace(LAST_WORD, '');
  // What is left of initials would be the icon of a letter.
  if (general === key || general.length <= 'faX'.length) return undefined;
  return nearestName(general, isKnown);
}
