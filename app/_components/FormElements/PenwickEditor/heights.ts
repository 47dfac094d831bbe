const SINGLE_LINE_INPUT_MAX_HEIGHT = 40;
const DEFAULT_MIN_HEIGHT = 138;
const DEFAULT_MAX_HEIGHT = 250;
const DEFAULT_MOBILE_MAX_HEIGHT = 200;
export const TOOLBAR_HEIGHT = 45;

interface Sizing {
  hasDefaultMinHeight?: boolean;
  hasMaxHeight?: boolean;
  isExpanded?: boolean;
  isMobileDevice?: boolean;
}

/** The editing area's minimum height in pixels. */
export function minHeightOf({ hasDefaultMinHeight = true, isExpanded, isMobileDevice }: Sizing) {
  if (isExpanded) return isMobileDevice ? DEFAULT_MOBILE_MAX_HEIGHT : DEFAULT_MAX_HEIGHT;
  return hasDefaultMinHeight ? DEFAULT_MIN_HEIGHT : SINGLE_LINE_INPUT_MAX_HEIGHT;
}

/** The CSS height at which the editing area starts to scroll. */
export function maxHeightOf({ hasMaxHeight, isExpanded, isMobileDevice }: Sizing) {
  if (!hasMaxHeight) return '50vh';
  const onMobile = isExpanded ? DEFAULT_MOBILE_MAX_HEIGHT : SINGLE_LINE_INPUT_MAX_HEIGHT;
  return `${(isMobileDevice ? onMobile : DEFAULT_MAX_HEIGHT) + 1}px`;
}

export const frameMinHeight = (minHeight: number, hideToolbar?: boolean) =>
  minHeight + (hideToolbar ? 0 : TOOLBAR_HEIGHT);
