import { SettingsContext } from 'lib/settings/SettingsContext';
import { useContext } from 'react';
import { page } from '.';
import type { OwnPhrases } from './en';

/** One of our phrases, for components that must also work without settings. */
export function usePhrase(id: keyof OwnPhrases): string {
  const settings = useContext(SettingsContext)?.settings;
  return settings?.languageMap[id] ?? (settings?.ownPhrases ?? page.phrases)[id];
}
