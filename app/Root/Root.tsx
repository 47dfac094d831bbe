import { announceTitles } from 'app/_helpers/announce';
import { withRootContextProvider } from 'app/_helpers/auth/RootContext';
import { onSessionChange } from 'app/_helpers/auth/sessionChanged';
import { reloadFailedMedia } from 'app/_helpers/reloadFailedMedia';
import { withTranslateContextProvider } from 'app/_translate';
import { PageLoader } from 'lib/components/PageLoader';
import { GOOGLE_FONTS } from 'lib/config';
import { GlobalStyle, withDarkModeProvider, withThemeProvider } from 'lib/styling';
import { ErrorBoundary, useSettings, withSettingsProvider } from 'lib/ui';
import { type ComponentType, memo, useEffect, useReducer } from 'react';
import { DownloadOverlay } from './DownloadOverlay';
import { InterruptionNotice } from './InterruptionNotice';
import { KitTheme } from './KitTheme';
import { Screen } from './Screen';
import { SharedProviders } from './SharedProviders';
import { useGraphqlClient } from './useGraphqlClient';
import { withCompatibleBrowserCheck } from './withCompatibleBrowserCheck';

/** React hoists both into <head>. The font stylesheet doesn't block rendering. */
function DocumentHead() {
  const { app_name } = useSettings().settings.app;
  useEffect(announceTitles, []);
  useEffect(reloadFailedMedia, []);
  return (
    <>
      <title data-fallback>{app_name}</title>
      <link rel="stylesheet" href={GOOGLE_FONTS} />
    </>
  );
}

/** Waits for the GraphQL client, then mounts the providers that all screens share. */
function Tree() {
  const [interruptions, countInterruption] = useReducer((count: number) => count + 1, 0);
  const graphql = useGraphqlClient(countInterruption);
  if (!graphql) return <PageLoader />;
  return (
    <SharedProviders graphql={graphql}>
      <DownloadOverlay />
      <InterruptionNotice interruptions={interruptions} />
      <Screen />
    </SharedProviders>
  );
}

function Root() {
  const { refetch, revertPreview } = useSettings();
  /** Settings, phrases and language are per member, so refetch when the session changes. */
  useEffect(() => onSessionChange(refetch), [refetch]);
  /** Only the administrator who started a preview may see it. */
  useEffect(() => onSessionChange(revertPreview), [revertPreview]);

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
