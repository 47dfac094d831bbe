import { AutoComplete } from 'app/_components/FormElements/AutoComplete/AutoComplete';
import { Sortable } from 'app/_components/Sortable/Sortable';
import { useTranslate } from 'app/_translate';
import { SearchEntityType } from 'app/types';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { styled } from 'lib/styling';
import { type CSSProperties, type ReactNode, useMemo, useRef } from 'react';
import type { ResolvedLink } from './appLinkEntries';
import { IconLink } from './IconLink';

export interface MenuLinkAutocompleteProps {
  links: ResolvedLink[];
  selectedLinks: ResolvedLink[];
  onChange: (selection: ResolvedLink[]) => void;
  /** How the tiles share the free width. */
  position?: CSSProperties['justifyContent'];
  showAdminLockToggle?: boolean;
  onToggleAdminLock?: (linkId: string) => void;
  /** Controls below a tile. They move with it, but don't start a drag. */
  renderControls?: (link: ResolvedLink) => ReactNode;
}

const getSearchMenuLinkEntity = (link: ResolvedLink): SearchEntity => ({
  id: `link-${link.id}`,
  label: link.value ?? '',
  type: SearchEntityType.link,
  typeSpecificProps: { ...link },
});

/** The chosen menu links as sortable tiles, above a search field that adds more. */
export function MenuLinkAutocomplete({
  links,
  selectedLinks,
  onChange,
  position = 'space-around',
  showAdminLockToggle,
  onToggleAdminLock,
  renderControls,
}: MenuLinkAutocompleteProps) {
  const label = useTranslate({ id: 'app_link_add' });
  const tiles = useRef<HTMLDivElement>(null);
  const options = useMemo(() => links.map(getSearchMenuLinkEntity), [links]);
  const chosenIds = selectedLinks.map((link) => getSearchMenuLinkEntity(link).id);

  const add = (entries: SearchEntity[]) => {
    const added = entries.flatMap((entry) =>
      links.filter(({ id }) => id === entry.typeSpecificProps?.id),
    );
    onChange([...selectedLinks, ...added]);
  };
  const remove = (link: ResolvedLink) => {
    tiles.current?.focus();
    onChange(selectedLinks.filter((other) => other !== link));
  };
  return (
    <>
      <Tiles ref={tiles} tabIndex={-1} style={{ justifyContent: position }}>
        <Sortable items={selectedLinks} getLabel={(link) => link.value ?? ''} onSort={onChange}>
          {(link, { ref, handleRef }) => (
            <Item ref={ref}>
              <IconLink
                {...link}
                ref={handleRef}
                onRemove={() => remove(link)}
                showAdminLockToggle={showAdminLockToggle}
                onToggleAdminLock={() => onToggleAdminLock?.(link.id)}
              />
              {renderControls?.(link)}
            </Item>
          )}
        </Sortable>
      </Tiles>
      {/* It holds no selection, so that clearing it can't remove a locked tile. */}
      <AutoComplete
        multiple
        hideSelected
        aria-label={label}
        placeholder={label}
        options={options}
        suppressionList={chosenIds}
        value={[]}
        onStateChange={add}
      />
    </>
  );
}

const Tiles = styled.div`
  display: flex;
  flex-wrap: wrap;
  outline: none;
  &:has(> *) {
    margin: 1rem 0;
  }
`;

const Item = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
`;
