/*
 * Fills the settings context from a prop instead of a request, so `useSettings` works in a
 * separate tree, where refetching and previewing do nothing.
 */
import { type ReactNode, useMemo } from 'react';
import { SettingsContext, type SettingsContextValue } from './SettingsContext';
import type { LoadedSettings } from './types';

const ignore = () => {};

/** Provides already loaded settings to components rendered outside the main React tree. */
export function StaticSettingsProvider(props: { settings: LoadedSettings; children: ReactNode }) {
  const { settings, children } = props;
  // Without the memo, each render would create a new context value and re-render the consumers.
  const value = useMemo<SettingsContextValue>(
    () => ({
      settings,
      savedTheme: settings.theme,
      refetch: async () => {},
      setPreviewSettings: ignore,
      revertPreview: ignore,
      exitPreview: ignore,
      isPreview: false,
      revertToggle: 0,
      exitToggle: 0,
    }),
    [settings],
  );
  return <SettingsContext value={value}>{children}</SettingsContext>;
}
