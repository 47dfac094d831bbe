/*
 * Keeps an unsaved theme beside the loaded settings and hands out a merged view of the two.
 * `setPreviewSettings` builds a theme from the chosen colours and ties it to the current `loaded`
 * object; reverting or exiting drops it, so the saved theme shows again.
 */
import { buildThemeFromSettings, type Theme } from 'lib/theme/theme';
import { useCallback, useMemo, useReducer, useState } from 'react';
import type { PreviewColors } from './SettingsContext';
import type { LoadedSettings } from './types';

/**
 * The value itself means nothing. Going 0, 1, 0 makes it differ after each call, so an effect that
 * depends on it runs again.
 */
const flip = (toggle: 0 | 1): 0 | 1 => (toggle ? 0 : 1);

const themeOfColors = (colors: PreviewColors) =>
  buildThemeFromSettings({
    theme_settings: {
      color: {
        primary: colors.primaryColor,
        secondary: colors.secondaryColor,
        neutral: colors.customNeutralPalette,
        sidebarCustom: colors.sidebarPalette,
        errorColor: colors.errorColor,
      },
    },
  });

/** Lets a branding screen show colours on every screen before they are saved. */
export function usePreview(loaded: LoadedSettings | null) {
  // `over` is compared by identity, so even a refetch with equal contents ends the preview.
  const [preview, setPreview] = useState<{ over: typeof loaded; theme: Theme } | null>(null);
  const [revertToggle, flipRevertToggle] = useReducer(flip, 0);
  const [exitToggle, flipExitToggle] = useReducer(flip, 0);

  // A preview only applies to the settings it was based on, so a refetch discards it.
  const settings = useMemo(
    () => (loaded && preview?.over === loaded ? { ...loaded, theme: preview.theme } : loaded),
    [loaded, preview],
  );

  const setPreviewSettings = useCallback(
    (colors: PreviewColors) => setPreview({ over: loaded, theme: themeOfColors(colors) }),
    [loaded],
  );
  // Reverting and exiting both drop the preview; the separate toggles let a screen tell which one
  // happened.
  const revertPreview = useCallback(() => {
    setPreview(null);
    flipRevertToggle();
  }, []);
  const exitPreview = useCallback(() => {
    setPreview(null);
    flipExitToggle();
  }, []);

  const isPreview = preview !== null;
  // Null until the settings have loaded.
  return useMemo(
    () =>
      settings &&
      loaded && {
        settings,
        savedTheme: loaded.theme,
        isPreview,
        revertToggle,
        exitToggle,
        setPreviewSettings,
        revertPreview,
        exitPreview,
      },
    [
      settings,
      loaded,
      isPreview,
      revertToggle,
      exitToggle,
      setPreviewSettings,
      revertPreview,
      exitPreview,
    ],
  );
}
