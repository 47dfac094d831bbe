import { PostListRefetchContextProvider } from 'app/vantor/hooks/posts';
import { useEffect } from 'react';
import { BlurContextProvider } from './contexts/BlurContext';
import { NavigatorLegacyController } from './controllers/NavigatorLegacyController';
import { NavigatorModalController } from './controllers/NavigatorModalController';
import { DrawerContextProvider } from './DrawerContext';
import { MissingDataNotice } from './MissingDataNotice';
import { SidebarNavigator } from './SidebarNavigator';

/** The signed-in frame, and what ties it to dialogs, to legacy code and to framed pages. */
export function Navigator() {
  /** The device layer lifts its splash screen now. */
  useEffect(() => {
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
