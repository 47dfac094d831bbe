import { sidebarColor, sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { LocalStorageKey, useLocalStorage } from 'app/_helpers/hooks/useLocalStorage';
import { Skeleton } from 'lib/components/Loaders';
import { styled, useTheme } from 'lib/styling';

const SHORTEST = 80;
const LONGEST = 200;
const EDGE = 2;

/** Randomized once, so that nothing jumps when one placeholder replaces another. */
const ROWS = Array.from({ length: 60 }, (_, row) => ({
  row,
  width: `${Math.round(SHORTEST + Math.random() * (LONGEST - SHORTEST))}px`,
}));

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
      {ROWS.map(({ row, width }) => (
        <Row key={row}>
          <Skeleton secondary width={width} />
        </Row>
      ))}
    </Column>
  );
}

const Column = styled.div`
  ${sidebarColors}
  height: 100%;
  overflow: hidden;
  background: ${sidebarColor('background')};
`;

const Row = styled.div`
  display: flex;
  align-items: center;
  height: 33px;
  padding-left: 15px;
`;
