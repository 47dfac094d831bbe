import type { NeutralPalette, Theme } from 'lib/theme/theme';
import { createContext, useContext } from 'react';
import type { LoadedSettings } from './types';

export interface PreviewColors {
  primaryColor: string;
  secondaryColor?: string;
  customNeutralPalette: NeutralPalette;
  sidebarPalette?: Record<string, string> | null;
  errorColor?: string;
}

export interface SettingsContextValue {
  settings: LoadedSettings;
  /** The theme without a preview. */
  savedTheme: Theme;
  /** Reloads the settings. */
  refetch: () => Promise<void>;
  setPreviewSettings: (colors: PreviewColors) => void;
  isPreview: boolean;
  revertPreview: () => void;
  exitPreview: () => void;
  /** These flip on each `revertPreview` or `exitPreview` call, so that effects can react to it. */
  revertToggle: 0 | 1;
  exitToggle: 0 | 1;
}

export const SettingsContext = createContext<SettingsContextValue | null>(null);

export function useSettings() {
  const value = useContext(SettingsContext);
  if (!value?.settings) {
    throw new Error(
      'You need to set up SettingsProvider in Root Application and handle Loading and Error states',
    );
  }
  return value;
}

export const useAppSettings = () => useSettings().settings.app;
