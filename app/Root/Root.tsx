import { ApolloProvider } from '@apollo/client/react';
import { ModalProvider } from 'app/_components/Modals';
import { SnackbarProvider } from 'app/_components/ToastNotifications/SnackbarProvider';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { Router } from 'app/_helpers/history';
import { withTranslateContextProvider } from 'app/_translate';
import { NativeContextProvider } from 'app/native/NativeContext';
import { UserConfirmation } from 'app/navigation/RouteLeavingGuard/UserConfirmation';
import { PageLoader } from 'lib/components/PageLoader';
import { GOOGLE_FONTS } from 'lib/config';
import { GlobalStyle, useTheme, withDarkModeProvider, withThemeProvider } from 'lib/styling';
import { ErrorBoundary, useSettings, withSettingsProvider } from 'lib/ui';
import { type ComponentType, memo, useEffect } from 'react';
import { KitTheme } from './KitTheme';
import { MessageBusContextProvider } from './MessageBusContext';
import { PersistorProvider } from './PersistorContext';
import { withRootContextProvider } from './RootContext';
import { Screen } from './Screen';
import { useGraphqlClient } from './useGraphqlClient';
import { withCompatibleBrowserCheck } from './withCompatibleBrowserCheck';

/** React hoists both into <head>. The font stylesheet doesn't block rendering. */
function DocumentHead() {
  const { app_name } = useSettings().settings.app;
  return (
    <>
      <title>{app_name}</title>
      <link rel="stylesheet" href={GOOGLE_FONTS} />
    </>
  );
}

/** Waits for the GraphQL client, then mounts the providers that all screens share. */
function Tree() {
  const graphql = useGraphqlClient();
  const theme = useTheme();
  const { settings } = useSettings();
  if (!graphql) return <PageLoader />;
  return (
    <ApolloProvider client={graphql.client}>
      <PersistorProvider persistor={graphql.persistor}>
        <Router
          getUserConfirmation={(message, respond) =>
            UserConfirmation(message, respond, theme, settings)
          }
        >
          <MessageBusContextProvider>
            <SnackbarProvider>
              <NativeContextProvider>
                <ModalProvider>
                  <SnackbarProvider>
                    <Screen />
                  </SnackbarProvider>
                </ModalProvider>
              </NativeContextProvider>
            </SnackbarProvider>
          </MessageBusContextProvider>
        </Router>
      </PersistorProvider>
    </ApolloProvider>
  );
}

function Root() {
  const { refetch } = useSettings();
  /** Settings, phrases and language are per member, so refetch when the session changes. */
  useEffect(() => onSessionChange(refetch), [refetch]);

  return (
    <KitTheme>
      <GlobalStyle />
      <ErrorBoundary showReloadButton>
        <DocumentHead />
        <Tree />
      </ErrorBoundary>
    </KitTheme>
  );
}

/** Outermost first: each reads what the ones above it provide. */
const wrappers = [
  withSettingsProvider,
  withTranslateContextProvider,
  withDarkModeProvider,
  withThemeProvider,
  withRootContextProvider,
  withCompatibleBrowserCheck,
];

export default memo(
  wrappers.reduceRight<ComponentType>((component, wrap) => wrap(component), Root),
);
