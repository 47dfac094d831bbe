import { type IconDefinition, type IconStyle, iconInStyle, type StyledIcon } from './iconStyle';
import { otherNames } from './otherNames';

/** Icons by their stored key: "fa" and the name in upper camel case. */
export interface IconSet {
  solid: Record<string, IconDefinition>;
  regular: Record<string, IconDefinition>;
}

const LAST_WORD = /([A-Z][a-z]*|\d+)$/;

/** The icon that a set holds under this key, in one of the four styles. */
export function findIcon(
  set: IconSet,
  key: string,
  style: IconStyle = 'regular',
): StyledIcon | undefined {
  const known = Object.hasOwn(set.solid, key) ? key : (otherNames[key] ?? '');
  const solid = Object.hasOwn(set.solid, known) ? set.solid[known] : undefined;
  return solid && iconInStyle(style, solid, set.regular[known]);
}

/**
 * The names to try for a stored key, the best first: a "faUserHeadset" that a set lacks is at least a
 * user.
 */
export function namesFor(key: string): string[] {
  const names: string[] = [];
  for (let name = key; name.length > 'fa'.length + 1; name = name.replace(LAST_WORD, '')) {
    names.push(otherNames[name] ?? name);
    if (!LAST_WORD.test(name)) break;
  }
  return names;
}

/** The icon under the first of these names that a set knows. */
export function findNearestIcon(
  set: IconSet,
  key: string,
  style?: IconStyle,
): StyledIcon | undefined {
  for (const name of namesFor(key)) {
    const icon = findIcon(set, name, style);
    if (icon) return icon;
  }
  return undefined;
}
