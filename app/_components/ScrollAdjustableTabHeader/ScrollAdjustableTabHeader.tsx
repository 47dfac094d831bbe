import type { RouteTabProps } from 'app/_components/Tabs/RouteTab';
import { RoutedTabContext } from 'app/_helpers/unsavedWork/places';
import { styled, type Theme } from 'lib/styling';
import type { ReactNode } from 'react';
import { DOCKED_BAR_HEIGHT } from '../DockedBar';
import { PullToRefetch } from '../PullToRefetch/PullToRefetch';
import { RouteTab } from '../Tabs/RouteTab';
import { TabContextProvider } from '../Tabs/TabContext';
import { Tabs } from '../Tabs/Tabs';
import { useScrollContext, withScrollContextProvider } from './ScrollContext';
import { ScrollTabPanel } from './ScrollTabPanel';
import { useHeaderHeight } from './useHeaderHeight';
import { useVisibilityContext } from './VisibilityContext';

interface TabEntry extends Pick<RouteTabProps, 'id' | 'label' | 'badgeText' | 'route' | 'onClick'> {
  disabled?: boolean;
  component?: ReactNode;
  /** Keeps what was typed while another tab is selected. Otherwise the tab starts anew each time. */
  isKept?: boolean;
}

interface Appearance {
  /** Dark. */
  secondary?: boolean;
  /** Flat and white. */
  tertiary?: boolean;
}

interface ScrollAdjustableTabHeaderProps extends Appearance {
  tabs?: readonly TabEntry[];
  headerComponent?: ReactNode;
  /** Index of the selected tab; overrides the member's choice whenever it changes. */
  defaultSelected?: number;
  /** The panel's content where there are no tabs. */
  contentComponent?: ReactNode;
  onTabChange?: (id: string) => void;
  /** The bar scrolls sideways where the tabs don't fit, instead of wrapping their labels. */
  hasManyTabs?: boolean;
  /** Leaves the bar out; the selected tab's content still shows. */
  hideTabs?: boolean;
}

const ignore = () => {};
const nothingToLoad = () => Promise.resolve();

/** A header with optional tabs, above a scrolling panel that grows as the header collapses. */
function TabHeader({
  tabs,
  headerComponent,
  defaultSelected = 0,
  contentComponent,
  onTabChange = ignore,
  hasManyTabs,
  hideTabs,
  ...appearance
}: ScrollAdjustableTabHeaderProps) {
  const { panel, setIsScrolling, isScrollAtTop, reload } = useScrollContext();
  const { header, height } = useHeaderHeight<HTMLDivElement>();
  const hasFloatingButtons = useVisibilityContext() !== undefined;
  return (
    <TabContextProvider defaultSelected={defaultSelected}>
      <Frame {...appearance}>
        <Header ref={header} {...appearance}>
          {headerComponent ?? <div />}
          {tabs && !hideTabs && (
            <Fold isFolded={!isScrollAtTop}>
              <Tabs
                variant={hasManyTabs ? 'scrollable' : 'fullWidth'}
                textColor={appearance.secondary ? 'secondary' : 'primary'}
              >
                {tabs.map(({ component: _, isKept: _isKept, ...tab }) => (
                  <RouteTab key={tab.id} {...tab} onTabChange={onTabChange} />
                ))}
              </Tabs>
            </Fold>
          )}
        </Header>
        <PullToRefetch isPullable={Boolean(reload)} onRefresh={reload ?? nothingToLoad}>
          <Panel
            ref={panel}
            onScroll={setIsScrolling}
            style={{ height: `calc(100% - ${height}px)` }}
          >
            {tabs
              ? tabs.map(({ id, route, component, isKept }, index) => (
                  <ScrollTabPanel key={id} value={index} isKept={isKept}>
                    <RoutedTabContext value={route !== undefined && !isKept}>
                      {component}
                    </RoutedTabContext>
                  </ScrollTabPanel>
                ))
              : contentComponent}
            {hasFloatingButtons && <SpaceBelowButtons />}
          </Panel>
        </PullToRefetch>
      </Frame>
    </TabContextProvider>
  );
}

export const ScrollAdjustableTabHeader = withScrollContextProvider(TabHeader);

const withoutAppearance = {
  shouldForwardProp: (name: string) => name !== 'secondary' && name !== 'tertiary',
};

const Frame = styled('div', withoutAppearance)<Appearance>`
  height: 100%;
  overflow: clip;
  color: ${({ theme, secondary }) => (secondary ? theme.color.white : theme.color.neutral[600])};
`;

function headerStyle({ theme, secondary, tertiary }: Appearance & { theme: Theme }) {
  const { color, shadow } = theme;
  if (tertiary) return { background: color.white };
  if (secondary) return { background: color.neutral[600], boxShadow: shadow.dark };
  return { background: color.neutral[50], boxShadow: shadow.light };
}

const Header = styled('div', withoutAppearance)<Appearance>`
  position: relative;
  z-index: 10;
  ${headerStyle}
`;

/** In a low window the tabs give way to what is being read. */
const Fold = styled('div', { shouldForwardProp: (name) => name !== 'isFolded' })<{
  isFolded: boolean;
}>`
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    display: ${({ isFolded }) => (isFolded ? 'none' : 'block')};
  }
`;

/** Lets the end of the list be scrolled clear of the buttons that float over it. */
const SpaceBelowButtons = styled.div`
  height: ${DOCKED_BAR_HEIGHT};
`;

/** The scroll padding keeps a focused control clear of the floating buttons. */
const Panel = styled.div`
  overflow: hidden auto;
  scroll-padding-bottom: ${DOCKED_BAR_HEIGHT};
  transition: height 0.05s linear;
`;
