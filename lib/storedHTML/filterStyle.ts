/** A plain declaration. Escapes, comments and blocks could hide another one. */
const DECLARATION = /^\s*(-{0,2}[a-z][a-z\d-]*)\s*:(?!.*(?:\/\*|\*\/))[^\\{}]*$/is;
const LOADS = /(?:url|src|image|image-set)\(/i;
/**
 * React assigns each property to `element.style`, where these names are not CSS properties:
 * `cssText` would set unfiltered styles, and the others make rendering throw.
 */
const NO_STYLE = /^(?:css-?text|length|parent-?rule|item|(?:[gs]et|remove|has-?own)-?property.*)$/i;

function isHarmless(declaration: string): boolean {
  const [, property] = DECLARATION.exec(declaration) ?? [];
  if (!property || NO_STYLE.test(property)) return false;
  return property.toLowerCase() !== 'position' && !LOADS.test(declaration);
}

/** Removes declarations that load a resource or set `position` from an inline style. */
export const filterStyle = (style: string): string =>
  style
    .split(';')
    .filter((declaration) => !declaration.trim() || isHarmless(declaration))
    .join(';');
