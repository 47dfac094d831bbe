/*
 * Nests the providers and controllers of the signed-in layout around the sidebar navigator, and
 * announces on the document that the layout has mounted. The nesting order matters, because a
 * component can read only the contexts of providers above it: the missing data notice, for one, is
 * outside the post list's refetch context.
 */
import { useEffect } from 'react';
import { PostListRefetchContextProvider } from '../vantor/hooks/posts/PostListRefetchContext/PostListRefetchContextProvider';
import { BlurContextProvider } from './contexts/BlurContext';
import { NavigatorLegacyController } from './controllers/NavigatorLegacyController';
import { NavigatorModalController } from './controllers/NavigatorModalController';
import { DrawerContextProvider } from './DrawerContext/DrawerContext';
import { MissingDataNotice } from './MissingDataNotice';
import { SidebarNavigator } from './SidebarNavigator';

/** The signed-in layout, with its controllers for dialogs, legacy code and iframes. */
export function Navigator() {
  /** The phone app hides its splash screen on this event. */
  useEffect(() => {
    // Sent from an effect, so the first render is already committed. The empty dependency list
    // keeps later renders from repeating it.
    document.dispatchEvent(new CustomEvent('finishedMainAppInit'));
  }, []);
  return (
    <BlurContextProvider>
      <DrawerContextProvider>
        <NavigatorLegacyController>
          <NavigatorModalController>
            <PostListRefetchContextProvider>
              <SidebarNavigator />
            </PostListRefetchContextProvider>
            <MissingDataNotice />
          </NavigatorModalController>
        </NavigatorLegacyController>
      </DrawerContextProvider>
    </BlurContextProvider>
  );
}
