export const scrollStateTypes = {
  top: 'top',
  bottom: 'bottom',
  inTransit: 'inTransit',
  fetchMore: 'fetchMore',
} as const;

export type ScrollPosition = keyof typeof scrollStateTypes;

/** Share of the way down from which on a list loads its next page. */
const NEAR_END = 0.9;

type Box = Pick<Element, 'scrollTop' | 'clientHeight' | 'scrollHeight'>;

/**
 * Where a panel is scrolled to. The header unfolds at the top and covers as much of the panel's end. A list
 * that is hardly longer than the panel could then never be read to its end, so for it there is no top.
 */
export function getPosition(panel: Box, parent: Pick<Element, 'clientHeight'>): ScrollPosition {
  const range = panel.scrollHeight - panel.clientHeight;
  const slack = parent.clientHeight - panel.clientHeight;
  if (panel.scrollTop <= 0 && range > slack) return 'top';
  return panel.scrollTop >= NEAR_END * range ? 'fetchMore' : 'inTransit';
}
