import { useAllMenuLinks } from 'app/vantor/hooks/menu/query/useAllMenuLinks';
import type { AppLinkEntry } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { useMemo } from 'react';
import { keepStoredFields, resolveLinks, withSelection } from './appLinkEntries';
import { MenuLinkAutocomplete, type MenuLinkAutocompleteProps } from './MenuLinkAutocomplete';

interface AppLinksSettingsProps
  extends Pick<MenuLinkAutocompleteProps, 'position' | 'onToggleAdminLock'> {
  links: AppLinkEntry[];
  onChange: (links: AppLinkEntry[]) => void;
  /** False for an administrator, who may remove any link and chooses which ones are locked. */
  lockLinks?: boolean;
}

/** Edits an ordered list of references to menu links. */
export function AppLinksSettings({
  links,
  onChange,
  lockLinks = true,
  ...picker
}: AppLinksSettingsProps) {
  const { menuLinks, menuLinksMap } = useAllMenuLinks().data;
  const selectedLinks = useMemo(
    () =>
      resolveLinks(links, menuLinksMap).map((link) => ({
        ...link,
        locked: lockLinks && link.locked,
      })),
    [links, menuLinksMap, lockLinks],
  );
  if (!menuLinks.length) return null;
  return (
    <MenuLinkAutocomplete
      {...picker}
      showAdminLockToggle={!lockLinks}
      links={menuLinks}
      selectedLinks={selectedLinks}
      onChange={(selection) =>
        onChange(keepStoredFields(withSelection(links, selection, menuLinksMap), links))
      }
    />
  );
}
