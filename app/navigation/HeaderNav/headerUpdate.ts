export interface HeaderParts {
  /** By the selector under which framed pages know the part. */
  isShown: Record<string, boolean>;
  /** What a framed page has put at the right end, as HTML. */
  rightLogo: string;
}

export const initialParts: HeaderParts = {
  isShown: {
    '#invitePplButton': true,
    '#headerNewPost': true,
    '#searchIcon': true,
    '#rightLogo': false,
  },
  rightLogo: '',
};

interface Part {
  selector: string;
  html?: unknown;
}

const isPart = (entry: unknown): entry is Part =>
  typeof entry === 'object' &&
  entry !== null &&
  'selector' in entry &&
  typeof entry.selector === 'string';

/** Pages of others may send anything. */
const partsIn = (list: unknown) => (Array.isArray(list) ? list.filter(isPart) : []);

/** The header as a framed page wants it; what it both hides and shows is shown. */
export function updateParts(parts: HeaderParts, wish: { hide?: unknown; show?: unknown }) {
  const hidden = partsIn(wish.hide);
  const shown = partsIn(wish.show);
  const isShown = { ...parts.isShown };
  for (const { selector } of hidden) isShown[selector] = false;
  for (const { selector } of shown) isShown[selector] = true;
  const logo = shown.findLast(({ selector, html }) => selector === '#rightLogo' && html)?.html;
  return { isShown, rightLogo: typeof logo === 'string' ? logo : parts.rightLogo };
}
