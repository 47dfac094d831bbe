import { scrollIntoView } from 'app/_helpers/scrollIntoView';

const GAP = 8;

/** Marks what the author of a draft has changed on another device. */
export const NEWS = { 'data-news': '' };

/** Scrolls to the first of it, for an author who must see it before they go on. */
export function showNews() {
  const changed = document.querySelector('[data-news]');
  if (changed) scrollIntoView(changed, { offset: GAP });
}
