/** A plain declaration. Escapes, comments and blocks could hide another one. */
const DECLARATION = /^\s*(-{0,2}[a-z][a-z\d-]*)\s*:(?!.*(?:\/\*|\*\/))[^\\{}]*$/is;
const LOADS = /(?:url|src|image|image-set)\(/i;

const isHarmless = (declaration: string) => {
  const [, property] = DECLARATION.exec(declaration) ?? [];
  return property?.toLowerCase() !== 'position' && Boolean(property) && !LOADS.test(declaration);
};

/** An inline style without what would load a file or leave its place in the text. */
export const filterStyle = (style: string): string =>
  style
    .split(';')
    .filter((declaration) => !declaration.trim() || isHarmless(declaration))
    .join(';');
