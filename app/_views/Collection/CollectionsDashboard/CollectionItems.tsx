/*
 * Lets the member choose and order a collection's links, and hide folders for single rooms or for
 * all. It holds no state of its own: each control derives a new config from the current one with a
 * function from itemRules and hands it to the settings context, which then supplies the config
 * shown here.
 */
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { useTranslation } from 'app/_translate/TranslationContext';
import { MenuLinkAutocomplete } from 'app/plugins/HomeFeedApps/MenuLinkAutocomplete';
import type { MenuItem } from 'app/vantor/hooks/menu/MyMenu';
import { useAllMenuLinks } from 'app/vantor/hooks/menu/query/useAllMenuLinks';
import { styled } from 'lib/styling';
import { useMemo } from 'react';
import { useCollectionSettingsContext } from './CollectionSettingsContext';
import {
  isOffered,
  mayHaveFolders,
  withAllFoldersHidden,
  withFoldersHidden,
  withLinks,
} from './itemRules';
import { Section } from './Section';

/** Picks and sorts a collection's links, and sets which rooms hide their folders. */
export function CollectionItems() {
  const { translate } = useTranslation();
  const { collection, editConfig: change } = useCollectionSettingsContext();
  const { config } = collection;
  const { menuLinks, menuLinksMap } = useAllMenuLinks().data;
  // Only the choices are filtered. The selected links are looked up in the map of all links, so
  // one that is already chosen stays visible even if it is no longer offered.
  const links = useMemo(() => menuLinks.filter(isOffered), [menuLinks]);

  const renderHideFolders = (link: MenuItem) => {
    // A link that isn't among the config's items counts as not hidden.
    const isHidden = config.items.some((item) => item.itemId === link.id && item.hideFolders);
    // The visible label is the same under each room, so the aria-label adds the link's name to
    // tell the checkboxes apart.
    return (
      <Controls>
        {mayHaveFolders(link) && (
          <Checkbox
            inlineLabel
            label={translate('hide_folders')}
            aria-label={`${translate('hide_folders')}: ${link.value}`}
            checked={isHidden}
            onChange={() => change(withFoldersHidden(config, link.id, !isHidden))}
          />
        )}
      </Controls>
    );
  };

  // An item whose id has no entry in the map is skipped in the selection instead of leaving a gap.
  return (
    <Section label={translate('collection_items')}>
      <Checkbox
        inlineLabel
        label={translate('global_hide_folders')}
        checked={Boolean(config.globalHideFolders)}
        onChange={() => change(withAllFoldersHidden(config, !config.globalHideFolders))}
      />
      {links.length > 0 && (
        <div>
          <MenuLinkAutocomplete
            links={links}
            selectedLinks={config.items.flatMap(({ itemId }) => menuLinksMap[itemId] ?? [])}
            renderControls={renderHideFolders}
            onChange={(selection) => change(withLinks(config, selection, menuLinksMap))}
          />
        </div>
      )}
    </Section>
  );
}

/** Also under a link without a checkbox, so that all tiles are equally wide. */
const Controls = styled.div`
  width: 9rem;
  margin: 0.25rem 0.25rem 0.75rem;
`;
