import { SettingsContext } from 'lib/settings/SettingsContext';
import { useContext } from 'react';
import { en } from './en';

/** One of our phrases, for components that must also work without settings, and then in English. */
export function usePhrase(id: keyof typeof en): string {
  const settings = useContext(SettingsContext)?.settings;
  return settings?.languageMap[id] ?? (settings?.ownPhrases ?? en)[id];
}
