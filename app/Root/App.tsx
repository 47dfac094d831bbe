import { BodyOfType } from 'app/_components/Modals/ActiveModal';
import { usePreloadAfterFirstList } from 'app/_helpers/firstList';
import { FrameSkeleton } from 'app/navigation/FrameSkeleton';
import { Navigator } from 'app/navigation/Navigator';
import { InjectableScript } from 'app/plugins/InjectableScript/InjectableScript';
import { TermsAndConditions } from 'app/plugins/TermsAndConditions/TermsAndConditions';
import { useSettings } from 'lib/ui';
import { memo, useEffect } from 'react';
import { UnreadNotificationsContextProvider } from '../vantor/hooks/notifications/UnreadNotificationsContext/UnreadNotificationsContextProvider';
import { OnlinePresenceContextProvider } from '../vantor/hooks/user/OnlinePresenceContext/OnlinePresenceContext';
import { AppContainer } from './AppContainer';
import { AppNotifications } from './AppNotifications';
import { ArrivedSession } from './ArrivedSession';
import { AuthenticatedWrapper } from './AuthenticatedWrapper';

/** Without it nothing else fails, so a script that can't be had isn't asked for again. */
const focusKeeper = {
  preload: () =>
    import('app/_helpers/keepFocus').then(
      ({ keepFocus }) => keepFocus(),
      () => {},
    ),
};

/** The signed-in shell. */
function App() {
  const { settings, refetch } = useSettings();
  const { isAuthenticatedVersion } = settings;
  useEffect(() => {
    if (!isAuthenticatedVersion) void refetch();
  }, [isAuthenticatedVersion, refetch]);
  usePreloadAfterFirstList(BodyOfType);
  usePreloadAfterFirstList(focusKeeper);
  if (!isAuthenticatedVersion) return <FrameSkeleton />;
  return (
    <AuthenticatedWrapper>
      <OnlinePresenceContextProvider>
        <UnreadNotificationsContextProvider>
          <AppContainer>
            <TermsAndConditions />
            <Navigator />
            <InjectableScript />
          </AppContainer>
        </UnreadNotificationsContextProvider>
      </OnlinePresenceContextProvider>
      <AppNotifications />
      <ArrivedSession />
    </AuthenticatedWrapper>
  );
}

export default memo(App);
