/*
 * Lays out the app's frame and nests it in the providers whose state its parts share. The theme
 * editing, split pane and floating indicator contexts span the whole frame, while the one for
 * locally read posts covers just the main container, so the header and the admin buttons are
 * outside it. The skip link comes first in the frame, which puts it ahead of the header and the
 * menu in the tab order. While loading, the sidebar shows a placeholder; the header and the
 * preview bar leave their place empty.
 */
import { Placeholder } from 'app/_components/MenuRedesign/Menu/Placeholder';
import { lazyOptional } from 'app/_helpers/lazy';
import { isNative } from 'lib/bridge';
import { styled } from 'lib/styling';
import { useSettings } from 'lib/ui';
import { Suspense } from 'react';
import { FloatingActionIndicator } from '../_components/FloatingActionIndicator/FloatingActionIndicator';
import { FloatingActionIndicatorContextProvider } from '../_components/FloatingActionIndicator/FloatingActionIndicatorContext';
import { EditThemeContextProvider } from './contexts/EditThemeContext';
import { LocalReadPostContextProvider } from './contexts/LocalReadPostContext';
import { QFrameNavigator } from './controllers/QFrameNavigator';
import { RoutedIframeChecker } from './controllers/RoutedIframeChecker';
import { frameFadeIn } from './frameFadeIn';
import { GlobalAdminButtons } from './GlobalAdminButtons/GlobalAdminButtons';
import { HeaderNav } from './HeaderNav/HeaderNav';
import { MainContainer } from './MainContainer';
import { RouteSwitch } from './routing/RouteSwitch';
import Sidebar from './Sidebar';
import { SkipLink } from './SkipLink';
import { SplitPaneContextProvider } from './SplitPane/SplitPaneContext';

/**
 * Imported dynamically, because the bar is needed only in a preview.
 */
const PreviewBar = lazyOptional(() => import('./PreviewBar'));

/** A branding preview goes on wherever its administrator goes. */
function PreviewMode() {
  // When this is false, the component returns it as it is. React renders nothing for it, and
  // PreviewBar is never mounted.
  const { isPreview } = useSettings();
  return (
    isPreview && (
      <Suspense>
        <PreviewBar />
      </Suspense>
    )
  );
}

/**
 * Header, sidebar and the current screen, with their shared state. Each has its own Suspense
 * boundary, so that one that is loading doesn't hide the others.
 */
export const SidebarNavigator = () => (
  <EditThemeContextProvider>
    <SplitPaneContextProvider showDetails={false}>
      <FloatingActionIndicatorContextProvider>
        <Frame>
          <SkipLink />
          <Suspense>
            <HeaderNav />
          </Suspense>
          <LocalReadPostContextProvider>
            <MainContainer>
              <Suspense fallback={<Placeholder isFallback />}>
                <Sidebar />
              </Suspense>
              <RoutedIframeChecker />
              <QFrameNavigator />
              <RouteSwitch />
            </MainContainer>
          </LocalReadPostContextProvider>
          <GlobalAdminButtons />
          <FloatingActionIndicator />
          <PreviewMode />
        </Frame>
      </FloatingActionIndicatorContextProvider>
    </SplitPaneContextProvider>
  </EditThemeContextProvider>
);

/**
 * The percentage height needs a parent with a height of its own. The background depends on the
 * platform: the theme's primary colour in the native app, a neutral one in a browser.
 */
const Frame = styled.div`
  width: 100%;
  height: 100%;
  background: ${({ theme }) => (isNative() ? theme.color.primary : theme.color.neutral[400])};
  ${frameFadeIn(2000)}
`;
