export interface HeaderParts {
  /** Keyed by the selector that iframes use for the part. */
  isShown: Record<string, boolean>;
  /** Logo HTML sent by an iframe. */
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

/** Third-party iframes can send anything, so validate. */
const partsIn = (list: unknown) => (Array.isArray(list) ? list.filter(isPart) : []);

/** Applies an iframe's header update. If a part is in both lists, `show` wins. */
export function updateParts(parts: HeaderParts, update: { hide?: unknown; show?: unknown }) {
  const hidden = partsIn(update.hide);
  const shown = partsIn(update.show);
  const isShown = { ...parts.isShown };
  for (const { selector } of hidden) isShown[selector] = false;
  for (const { selector } of shown) isShown[selector] = true;
  const logo = shown.findLast(({ selector, html }) => selector === '#rightLogo' && html)?.html;
  return { isShown, rightLogo: typeof logo === 'string' ? logo : parts.rightLogo };
}
