/*
 * Renders icon keys as a list box whose tiles are mounted in growing batches. Focus stays outside:
 * the parent owns the active index and passes it in, and a click reports the tile's key through
 * `onPick`. The number of mounted tiles grows when the last one scrolls near, or at once when the
 * active index lies beyond it.
 */
import { Glyph } from 'lib/components/Glyph';
import { useStoredIcon } from 'lib/icons/useStoredIcon';
import { styled, T7 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { memo, useEffect, useRef, useState } from 'react';
import { ICON_PREFIX, kebabCase } from './iconKeys';

interface GlyphGridProps {
  id: string;
  label: string;
  keys: readonly string[];
  /** The tile that Enter picks; -1 for none. */
  activeIndex: number;
  /**
   * Should keep its identity between renders. A new function would defeat the `memo` of
   * `GlyphTile` and render all mounted tiles again on each arrow key.
   */
  onPick: (key: string) => void;
}

/** Each tile fetches its own icon, so tiles are mounted a batch at a time as the list scrolls. */
const BATCH = 24;

/**
 * The picker builds the same id for `aria-activedescendant`, so both must use this function.
 */
export const tileId = (gridId: string, index: number) => `${gridId}-${index}`;

/** The scrolling list box of `GlyphsetPicker`. */
export function GlyphGrid({ id, label, keys, activeIndex, onPick }: GlyphGridProps) {
  const [count, setCount] = useState(BATCH);
  const grid = useRef<HTMLDivElement>(null);
  // Set while rendering, so that the active tile exists before the effect below scrolls to it.
  // With 24 tiles mounted and index 30, the count becomes 54 and the condition no longer holds.
  if (activeIndex >= count) setCount(activeIndex + BATCH);

  // Each batch has a new last tile and so needs a new observer. An observer also reports right
  // after it starts, so batches keep coming until the last tile lies more than 100px outside the
  // box or the keys run out.
  useEffect(() => {
    const lastTile = grid.current?.lastElementChild;
    if (!lastTile || count >= keys.length) return;
    const observer = new IntersectionObserver(
      (entries) => entries.some(({ isIntersecting }) => isIntersecting) && setCount(count + BATCH),
      { root: grid.current, rootMargin: '100px' },
    );
    observer.observe(lastTile);
    return () => observer.disconnect();
  }, [count, keys]);

  useEffect(() => {
    // Index -1 finds no child, so nothing scrolls.
    grid.current?.children[activeIndex]?.scrollIntoView({ block: 'nearest' });
  }, [activeIndex]);

  return (
    <Grid ref={grid} id={id} role="listbox" aria-label={label} tabIndex={-1}>
      {keys.slice(0, count).map((key, index) => (
        <GlyphTile
          key={key}
          id={tileId(id, index)}
          iconKey={key}
          isActive={index === activeIndex}
          onPick={onPick}
        />
      ))}
    </Grid>
  );
}

interface GlyphTileProps extends Pick<GlyphGridProps, 'id' | 'onPick'> {
  iconKey: string;
  isActive: boolean;
}

const GlyphTile = memo(function GlyphTile({ id, iconKey, isActive, onPick }: GlyphTileProps) {
  const icon = useStoredIcon(ICON_PREFIX + iconKey);
  return (
    <Tile id={id} role="option" aria-selected={isActive} onClick={() => onPick(iconKey)}>
      <Disc>{icon && <Glyph icon={icon} />}</Disc>
      <T7>{kebabCase(iconKey)}</T7>
    </Tile>
  );
});

const Grid = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fill, minmax(6rem, 1fr));
  gap: 0.5rem;
  min-height: 0;
  padding: 0.5rem;
  overflow: hidden auto;
  overscroll-behavior: contain;
`;

const Tile = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  border-radius: 0.375rem;
  text-align: center;
  cursor: pointer;
  &[aria-selected='true'] {
    outline: 2px solid currentColor;
  }
`;

/**
 * The fixed size holds the icon's place until it has loaded.
 */
const Disc = styled.div`
  display: grid;
  place-items: center;
  width: 6rem;
  height: 6rem;
  border-radius: 50%;
  font-size: 3.5rem;
  [role='option']:hover > & {
    background: ${neutral(700)};
  }
`;
