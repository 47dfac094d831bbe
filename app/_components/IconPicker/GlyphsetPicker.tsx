/*
 * Lets the user search for an icon and pick it by mouse or keyboard while the focus stays in the
 * text field. Typing opens the list at once, but the search follows after a delay and yields the
 * keys that `GlyphGrid` shows. The highlighted tile exists just as an index into those keys, so
 * whatever changes the search also resets the index. Both a click and Enter end in `pick`, which
 * closes the list and reports the key.
 */
import { faSearch } from '@fortawesome/free-solid-svg-icons';
import { Input } from 'app/_components/FormElements/Input';
import { useDebounce } from 'app/_helpers/hooks/useDebounce';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { isComposing } from 'app/_helpers/isComposing';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { Glyph } from 'lib/components/Glyph';
import { styled, T6 } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { type KeyboardEvent, useCallback, useId, useMemo, useState } from 'react';
import { GlyphGrid, tileId } from './GlyphGrid';
import { ICON_PREFIX, searchIconKeys } from './iconKeys';

const SEARCH_DELAY = 300;

/** How far an arrow key moves in the grid; 0 for any other key. */
function stepOf(key: string, grid: HTMLElement | null) {
  // The computed value lists the real tracks in place of `repeat(auto-fill, …)`. For example,
  // "96px 96px 96px" gives 3 columns, so ArrowDown moves by 3. The value has to be read on each
  // key press, as the width can change.
  const columns = grid ? getComputedStyle(grid).gridTemplateColumns.split(' ').length : 1;
  return { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -columns, ArrowDown: columns }[key] ?? 0;
}

/** A combo box over all icons. `onSelect` gets the key to store, like "faGlobe". */
export function GlyphsetPicker({ onSelect }: { onSelect: (key: string) => void }) {
  const { translate } = useTranslation();
  const [search, setSearch] = useState('');
  const [isOpen, setIsOpen] = useState(false);
  const [activeIndex, setActiveIndex] = useState(-1);
  const keys = useMemo(() => searchIconKeys(search), [search]);
  const gridId = useId();
  const isShown = isOpen && keys.length > 0;
  // Undefined while the list is hidden, even if an index is left over, so Enter can't pick an
  // invisible tile.
  const activeKey = isShown ? keys[activeIndex] : undefined;

  // Both are set together because an old index would point to a different icon in the new results.
  // The new search also serves as the grid's `key`, so scrolling and batches start afresh.
  const searchDebounced = useDebounce((text: string) => {
    setSearch(text);
    setActiveIndex(-1);
  }, SEARCH_DELAY);

  // Keeps `pick` stable for the memoized tiles while still calling the newest callback.
  const latestOnSelect = useLatest(onSelect);
  const pick = useCallback(
    (key: string) => {
      setSearch(key);
      setActiveIndex(-1);
      setIsOpen(false);
      // The keys in the list lack the prefix that stored names have.
      latestOnSelect.current(ICON_PREFIX + key);
    },
    [latestOnSelect],
  );

  const handleKeyDown = (event: KeyboardEvent) => {
    // While an input method is composing text, Enter and the arrows belong to it.
    if (isComposing(event.nativeEvent)) return;
    const step = stepOf(event.key, document.getElementById(gridId));
    if (event.key === 'Escape' && isShown) {
      // Close only the list, not the dialog around it.
      event.stopPropagation();
      setIsOpen(false);
    } else if (event.key === 'Enter' && activeKey) {
      pick(activeKey);
    } else if (step && activeKey) {
      // Moving above the first tile gives -1, which leaves the list without an active tile. With 3
      // columns and 22 keys, up from 1 ends at -1 and down from 20 ends at 21.
      setActiveIndex(Math.max(-1, Math.min(activeIndex + step, keys.length - 1)));
    } else if (event.key === 'ArrowDown') {
      // Reached when no tile is active or the list is hidden, so ArrowDown enters at the first
      // tile.
      setIsOpen(true);
      setActiveIndex(0);
    } else {
      // Unhandled keys keep their default: without an active tile, left and right move the text
      // cursor, and Escape on a hidden list reaches the dialog.
      return;
    }
    event.preventDefault();
  };

  return (
    <Anchor>
      <Input
        label={translate('icon_search')}
        placeholder={translate('icon_search_hint')}
        inputAria={{
          role: 'combobox',
          'aria-expanded': isShown,
          'aria-controls': isShown ? gridId : undefined,
          'aria-activedescendant': activeKey && tileId(gridId, activeIndex),
        }}
        onChange={({ target }) => {
          setIsOpen(true);
          searchDebounced(target.value);
        }}
        onFocus={() => setIsOpen(true)}
        onClick={() => setIsOpen(true)}
        onBlur={() => setIsOpen(false)}
        onKeyDown={handleKeyDown}
      />
      {isShown && (
        // Keep the focus in the field, or the list would close before a click lands.
        <Panel onMouseDown={(event) => event.preventDefault()}>
          <GlyphGrid
            key={search}
            id={gridId}
            label={translate('icon_search')}
            keys={keys}
            activeIndex={activeIndex}
            onPick={pick}
          />
          {!search && (
            <Hint>
              <Glyph icon={faSearch} /> <Translate id="glyphset_icon_picker_more_message" />
            </Hint>
          )}
        </Panel>
      )}
    </Anchor>
  );
}

const Anchor = styled.div`
  position: relative;
`;

const Panel = styled.div`
  position: absolute;
  inset: calc(100% + 0.25rem) 0 auto;
  z-index: 2;
  display: flex;
  flex-direction: column;
  max-height: min(30rem, 60vh);
  border-radius: 0.375rem;
  background: ${neutral(600)};
  box-shadow: ${({ theme }) => theme.shadow.big};
  color: ${white};
`;

const Hint = styled(T6)`
  padding: 0.5rem;
  border-top: 1px solid ${neutral(500)};
  text-align: center;
`;
