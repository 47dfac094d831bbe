import { ApolloProvider } from '@apollo/client/react';
import { SnackbarProvider } from 'app/_components/ToastNotifications/SnackbarProvider';
import { Router } from 'app/_helpers/history';
import { MessageBusContextProvider } from 'app/_helpers/MessageBusContext';
import { NativeContextProvider } from 'app/native/NativeContext';
import { UserConfirmation } from 'app/navigation/RouteLeavingGuard/UserConfirmation';
import type { GraphqlClient } from 'app/vantor/client/client';
import { PersistorProvider } from 'app/vantor/hooks/session/PersistorContext';
import { useTheme } from 'lib/styling';
import { useSettings } from 'lib/ui';
import type { ReactNode } from 'react';
import { ModalProvider } from '../_components/Modals/ModalProvider';
import { BlockedWindowToasts } from './BlockedWindowToasts';
import { MutationFailureToasts } from './MutationFailureToasts';

interface SharedProvidersProps {
  graphql: GraphqlClient;
  children: ReactNode;
}

/** The providers that all screens share. Component tests mount them too, through `renderAs`. */
export function SharedProviders({ graphql, children }: SharedProvidersProps) {
  const theme = useTheme();
  const { settings } = useSettings();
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
                    <MutationFailureToasts />
                    <BlockedWindowToasts />
                    {children}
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
