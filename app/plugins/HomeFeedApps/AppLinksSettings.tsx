import { useAllMenuLinks } from 'app/vantor/hooks/menu/query/useAllMenuLinks';
import type { AppLinkEntry } from 'app/vantor/hooks/plugins/query/usePersonalHomefeedApps';
import { useMemo } from 'react';
import { resolveLinks, withSelection } from './appLinks';
import { MenuLinkAutocomplete } from './MenuLinkAutocomplete';

interface AppLinksSettingsProps {
  links: AppLinkEntry[];
  onChange: (links: AppLinkEntry[]) => void;
}

/** Edits an ordered list of references to menu links. */
export function AppLinksSettings({ links, onChange }: AppLinksSettingsProps) {
  const { menuLinks, menuLinksMap } = useAllMenuLinks().data;
  const selectedLinks = useMemo(() => resolveLinks(links, menuLinksMap), [links, menuLinksMap]);
  if (!menuLinks.length) return null;
  return (
    <MenuLinkAutocomplete
      links={menuLinks}
      selectedLinks={selectedLinks}
      onChange={(selection) => onChange(withSelection(links, selection, menuLinksMap))}
    />
  );
}
