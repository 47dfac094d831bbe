export const scrollStateTypes = {
  top: 'top',
  bottom: 'bottom',
  inTransit: 'inTransit',
  fetchMore: 'fetchMore',
} as const;

export type ScrollPosition = keyof typeof scrollStateTypes;

/** Fraction of the scroll range at which a list loads its next page. */
const NEAR_END = 0.9;

type Box = Pick<Element, 'scrollTop' | 'clientHeight' | 'scrollHeight'>;

/**
 * Classifies a panel's scroll position. At "top" the header expands and pushes the panel's end out
 * of view. A list barely longer than the panel could then never be read to its end, so it never
 * reports "top".
 */
export function getPosition(panel: Box, parent: Pick<Element, 'clientHeight'>): ScrollPosition {
  const range = panel.scrollHeight - panel.clientHeight;
  const slack = parent.clientHeight - panel.clientHeight;
  if (panel.scrollTop <= 0 && range > slack) return 'top';
  return panel.scrollTop >= NEAR_END * range ? 'fetchMore' : 'inTransit';
}
