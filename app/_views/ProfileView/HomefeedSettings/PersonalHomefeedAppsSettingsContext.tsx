import type {
  AppLinkEntry,
  PersonalHomefeedApps,
} from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { createContext, type ReactNode, use, useMemo, useState } from 'react';

interface PersonalHomefeedAppsSettings {
  pluginId: number;
  personalApps: AppLinkEntry[];
  setPersonalApps: (links: AppLinkEntry[]) => void;
}

const PersonalHomefeedAppsSettingsContext = createContext<PersonalHomefeedAppsSettings | null>(
  null,
);

/** Holds the working copy of one plugin's links. Later changes of `plugin` don't reset it. */
export function PersonalHomefeedAppsSettingsContextProvider({
  plugin,
  children,
}: {
  plugin: PersonalHomefeedApps;
  children: ReactNode;
}) {
  const [personalApps, setPersonalApps] = useState(plugin.typeSpecificProps ?? []);
  const value = useMemo(
    () => ({ pluginId: plugin.id, personalApps, setPersonalApps }),
    [plugin.id, personalApps],
  );
  return (
    <PersonalHomefeedAppsSettingsContext value={value}>
      {children}
    </PersonalHomefeedAppsSettingsContext>
  );
}

export function usePersonalHomefeedAppsSettings() {
  const settings = use(PersonalHomefeedAppsSettingsContext);
  if (!settings) throw new Error('PersonalHomefeedAppsSettingsContextProvider is missing');
  return settings;
}
