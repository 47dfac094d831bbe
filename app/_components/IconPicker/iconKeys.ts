import { iconNames } from 'virtual:stored-icon-names';

export const ICON_PREFIX = 'fa';

/** Every icon's key without its prefix, in the icon set's order. */
const allIconKeys = [...iconNames].map((name) => name.slice(ICON_PREFIX.length));

/** Skips the digits at the head of the set. */
const SUGGESTIONS = allIconKeys.slice(12, 100);

/** Ignores case, and the spaces or hyphens of a name typed the way the tiles show it. */
export function searchIconKeys(search: string) {
  const wanted = search.replace(/[\s-]/g, '').toLowerCase();
  return wanted ? allIconKeys.filter((key) => key.toLowerCase().includes(wanted)) : SUGGESTIONS;
}

export const kebabCase = (key: string) => key.replace(/\B([A-Z])/g, '-$1').toLowerCase();
