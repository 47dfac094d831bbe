import { ErrorPage } from 'lib/components/ErrorPage';
import { GlobalLoader } from 'lib/components/GlobalLoader';
import { usePhrase } from 'lib/phrases/usePhrase';
import { type ComponentType, type ReactNode, useMemo } from 'react';
import { INVALID_MAIN_DOMAIN } from './acceptSettings';
import { ResetCacheScreen } from './ResetCacheScreen';
import { SettingsContext } from './SettingsContext';
import { usePreview } from './usePreview';
import { useSettingsLoader } from './useSettingsLoader';

/**
 * Loads the organisation's settings, then renders the children. Call `refetch` when the session
 * changes: the children stay mounted, and the promise resolves once the new settings are applied.
 */
export function SettingsProvider({ children }: { children: ReactNode }) {
  const { data, error, refetch } = useSettingsLoader();
  const current = usePreview(data);
  const notLoaded = usePhrase('settings_not_loaded');
  const value = useMemo(() => current && { ...current, refetch }, [current, refetch]);

  if (error?.message === INVALID_MAIN_DOMAIN) return <ResetCacheScreen />;
  if (error) {
    return <ErrorPage showIcon showReloadButton stack={error.stack} message={notLoaded} />;
  }
  if (!value) return <GlobalLoader />;
  return <SettingsContext value={value}>{children}</SettingsContext>;
}

export function withSettingsProvider<P extends object>(Component: ComponentType<P>) {
  return function WithSettings(props: P) {
    return (
      <SettingsProvider>
        <Component {...props} />
      </SettingsProvider>
    );
  };
}
