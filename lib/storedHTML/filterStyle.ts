/** A plain declaration. Escapes, comments and blocks could hide another one. */
const DECLARATION = /^\s*(-{0,2}[a-z][a-z\d-]*)\s*:(?!.*(?:\/\*|\*\/))[^\\{}]*$/is;
const LOADS = /(?:url|src|image|image-set)\(/i;
/**
 * Styles are drawn by assigning each name to the element's style object, where these name no style: the
 * first would set a whole further style unseen, the others make the drawing fail.
 */
const NO_STYLE = /^(?:css-?text|length|parent-?rule|item|(?:[gs]et|remove|has-?own)-?property.*)$/i;

function isHarmless(declaration: string): boolean {
  const [, property] = DECLARATION.exec(declaration) ?? [];
  if (!property || NO_STYLE.test(property)) return false;
  return property.toLowerCase() !== 'position' && !LOADS.test(declaration);
}

/** An inline style without what would load a file or leave its place in the text. */
export const filterStyle = (style: string): string =>
  style
    .split(';')
    .filter((declaration) => !declaration.trim() || isHarmless(declaration))
    .join(';');
