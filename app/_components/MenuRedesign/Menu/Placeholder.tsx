import { sidebarColor, sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { Skeleton } from 'lib/components/Loaders';
import { styled, useTheme } from 'lib/styling';

const SHORTEST = 80;
const LONGEST = 200;
const EDGE = 2;
const ROWS = 60;
const ROW_HEIGHT = 33;
const INDENT = 15;
const BAR_HEIGHT = 16;
const RADIUS = 6;

/** The outline of a row's bar, with rounded corners and a random length. */
function barPath(row: number) {
  const top = row * ROW_HEIGHT + (ROW_HEIGHT - BAR_HEIGHT) / 2;
  const length = Math.round(SHORTEST + Math.random() * (LONGEST - SHORTEST)) - 2 * RADIUS;
  const side = BAR_HEIGHT - 2 * RADIUS;
  const corner = (x: number, y: number) => `a${RADIUS} ${RADIUS} 0 0 1 ${x * RADIUS} ${y * RADIUS}`;
  const right = `${corner(1, 1)}v${side}${corner(-1, 1)}`;
  const left = `${corner(-1, -1)}v${-side}${corner(1, -1)}`;
  return `M${INDENT + RADIUS} ${top}h${length}${right}h${-length}${left}z`;
}

/** Randomized once, so that nothing jumps when one placeholder replaces another. */
const BARS = Array.from({ length: ROWS }, (_, row) => barPath(row)).join('');

interface PlaceholderProps {
  /** Covers the whole sidebar, positioned to the left of the screen that renders it. */
  isFallback?: boolean;
}

/** Skeleton for the menu while it loads. */
export function Placeholder({ isFallback }: PlaceholderProps) {
  const { lockedSidebarWidth } = useTheme().dimensions;
  const [sidebarWidth] = useLocalStorage(LocalStorageKey.sidebarWidth, lockedSidebarWidth);
  const width = sidebarWidth - EDGE;
  const placement = isFallback ? ({ position: 'absolute', left: -width } as const) : undefined;
  return (
    <Column aria-hidden style={{ width, ...placement }}>
      <Bars secondary width={`${INDENT + LONGEST}px`} height="100%" />
    </Column>
  );
}

const Column = styled.div`
  ${sidebarColors}
  height: 100%;
  overflow: hidden;
  background: ${sidebarColor('background')};
  color: ${sidebarColor('text')};
`;

/** One skeleton clipped to all the bars: far cheaper to render and animate than one per row. */
const Bars = styled(Skeleton)`
  clip-path: path('${BARS}');
`;
