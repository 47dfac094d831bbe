import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import {
  type AppLinkEntry,
  type PersonalHomefeedApps,
  useFetchPersonalHomefeedApps,
} from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { createContext, type ReactNode, use, useMemo } from 'react';

interface PersonalHomefeedAppsSettings {
  pluginId: number;
  personalApps: AppLinkEntry[];
  setPersonalApps: (links: AppLinkEntry[]) => void;
  /** Passes on the links to store, and resolves to whether all of them are stored now. */
  save: (send: (links: AppLinkEntry[]) => Promise<unknown>) => Promise<boolean>;
  isSaving: boolean;
}

const PersonalHomefeedAppsSettingsContext = createContext<PersonalHomefeedAppsSettings | null>(
  null,
);

const fieldsOf = ({ typeSpecificProps }: PersonalHomefeedApps) => ({
  links: typeSpecificProps ?? [],
});

/** Holds the working copy of one plugin's links. */
export function PersonalHomefeedAppsSettingsContextProvider({
  plugin,
  children,
}: {
  plugin: PersonalHomefeedApps;
  children: ReactNode;
}) {
  const stored = useMemo(() => fieldsOf(plugin), [plugin]);
  const fetchApps = useFetchPersonalHomefeedApps();
  const { fields, edit, save, isSaving } = useEditedRecord(stored, {
    name: `home feed apps ${plugin.id}`,
    refresh: async () => {
      const latest = await fetchApps(plugin.id);
      return latest && fieldsOf(latest);
    },
  });
  return (
    <PersonalHomefeedAppsSettingsContext
      value={{
        pluginId: plugin.id,
        personalApps: fields.links,
        setPersonalApps: (links) => edit({ links }),
        save: (send) => save((_changes, { links }) => send(links)),
        isSaving,
      }}
    >
      {children}
    </PersonalHomefeedAppsSettingsContext>
  );
}

export function usePersonalHomefeedAppsSettings() {
  const settings = use(PersonalHomefeedAppsSettingsContext);
  if (!settings) throw new Error('PersonalHomefeedAppsSettingsContextProvider is missing');
  return settings;
}
