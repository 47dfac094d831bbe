import { ApolloProvider } from '@apollo/client/react';
import { Router } from 'app/_helpers/history';
import { withTranslateContextProvider } from 'app/_translate';
import { PageLoader } from 'lib/components/PageLoader';
import { GlobalStyle, withDarkModeProvider, withThemeProvider } from 'lib/styling';
import { ErrorBoundary, withSettingsProvider } from 'lib/ui';
import { type ComponentType, lazy, memo, Suspense } from 'react';
import { KitTheme } from './KitTheme';
import { useRootContext, withRootContextProvider } from './RootContext';
import { useGraphqlClient } from './useGraphqlClient';

const App = lazy(() => import('./App'));
const LoginView = lazy(() => import('app/_views/LoginView'));

function Root() {
  const { isLoggedIn } = useRootContext();
  const graphql = useGraphqlClient();

  return (
    <KitTheme>
      <GlobalStyle />
      <ErrorBoundary showReloadButton>
        {graphql ? (
          <ApolloProvider client={graphql.client}>
            <Router>
              <Suspense fallback={<PageLoader />}>{isLoggedIn ? <App /> : <LoginView />}</Suspense>
            </Router>
          </ApolloProvider>
        ) : (
          <PageLoader />
        )}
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
];

export default memo(
  wrappers.reduceRight<ComponentType>((component, wrap) => wrap(component), Root),
);
