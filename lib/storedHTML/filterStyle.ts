/** A plain declaration. Escapes, comments and blocks could hide another one. */
const DECLARATION = /^\s*(-{0,2}[a-z][a-z\d-]*)\s*:(?!.*(?:\/\*|\*\/))[^\\{}]*$/is;
const LOADS = /(?:url|src|image|image-set)\(/i;
/**
 * React assigns each property to `element.style`, where these names are not CSS properties:
 * `cssText` would set unfiltered styles, and the others make rendering throw.
 */
const NO_STYLE = /^(?:css-?text|length|parent-?rule|item|(?:[gs]et|remove|has-?own)-?property.*)$/i;

/**
 * Over the page, with blurs, which take seconds to draw for a few elements, or in columns, which take
 * twice as long to lay out for each level of nesting.
 */
const NOT_IN_TEXT =
  /^(?:position|(?:-?(?:webkit|moz)-?)?(?:column(?:s|-?count|-?width)|(?:backdrop-?)?filter|(?:box|text)-?shadow))$/i;

/** Characters of a declaration or a size. Thousands of backgrounds stall a browser, too. */
const MAX_LENGTH = 1000;

/** What a size of thousands takes: four digits, an exponent or a formula. */
const MAY_BE_LARGE = /\d{4}|\de[+\d-]|\*|\b(?:exp|pow|calc|clamp|max|min)\(/i;
/** Multiplying makes large sizes of small ones. */
const PRODUCT = /\*|\b(?:exp|pow)\(|\b(?:calc|clamp|max|min)\(.*\//is;
/** Numbers with their units, but not the digits of a colour or a name. */
const SIZES = /(?<![\w#.])(\d+\.?\d*|\.\d+)(e[+-]?\d+)?([a-z%]*)/gi;
const MAX_PIXELS = 10_000;
/** Of a window, a line or an inch, which are all far more than a pixel. */
const MAX_OTHER = 1000;

/** Whether all sizes are such as a text may need. Browsers stall on pages millions of pixels high. */
export const hasUsualSizes = (value: string): boolean =>
  value.length <= MAX_LENGTH &&
  (!MAY_BE_LARGE.test(value) ||
    (!PRODUCT.test(value) &&
      [...value.matchAll(SIZES)].every(([, digits, exponent = '', unit = '']) => {
        const isSmall = /^(?:px|pt|)$/i.test(unit);
        return Number(digits + exponent) <= (isSmall ? MAX_PIXELS : MAX_OTHER);
      })));

function isHarmless(declaration: string): boolean {
  const [, property] = DECLARATION.exec(declaration) ?? [];
  if (!property || NO_STYLE.test(property)) return false;
  if (NOT_IN_TEXT.test(property) || LOADS.test(declaration)) return false;
  // Word processors' own properties mean nothing to browsers, but an editor must keep them.
  return property.startsWith('mso-') || hasUsualSizes(declaration);
}

/** Removes declarations that load a resource, and layouts and sizes that no text needs. */
export const filterStyle = (style: string): string =>
  style
    .split(';')
    .filter((declaration) => !declaration.trim() || isHarmless(declaration))
    .join(';');
