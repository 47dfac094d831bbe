import { css, type SerializedStyles } from '@emotion/react';
import type { Theme } from 'lib/styling';
import { pickContrasting, TEXT_CONTRAST } from 'lib/theme/contrast';
import { readableOn } from 'lib/theme/readableOn';

export interface RowState {
  /** This row's item is open in the details pane. */
  selected?: boolean;
  read?: boolean;
}

/** Unread rows get an accented title, read rows are muted, and the selected row is inverted. */
function paletteOf({ color }: Theme, { selected, read }: RowState) {
  const { neutral, white, derivedSecondary, derivedSecondaryText } = color;
  if (selected) {
    return {
      cover: derivedSecondary,
      glyph: derivedSecondaryText,
      title: derivedSecondaryText,
      text: derivedSecondaryText,
      quiet: derivedSecondaryText,
    };
  }
  const quiet = pickContrasting([neutral[400], neutral[500]], white, TEXT_CONTRAST);
  return {
    cover: neutral[50],
    glyph: neutral[600],
    title: read ? quiet : readableOn(white, derivedSecondary),
    text: read ? quiet : neutral[500],
    quiet,
  };
}

/** A row colour as a CSS variable; only valid inside an element styled with `rowColors`. */
export const rowColor = (name: keyof ReturnType<typeof paletteOf>) => `var(--row-${name})`;

const variables = (palette: Record<string, string>) =>
  css(Object.fromEntries(Object.entries(palette).map(([name, value]) => [`--row-${name}`, value])));

const cache = new WeakMap<Theme, Record<string, SerializedStyles>>();

/**
 * Sets the CSS colour variables for a row's state. Cached per theme and state, because scrolling
 * mounts rows by the dozen.
 */
export function rowColors({ theme, selected, read }: RowState & { theme: Theme }) {
  const states = cache.get(theme) ?? {};
  cache.set(theme, states);
  states[`${selected} ${read}`] ??= variables(paletteOf(theme, { selected, read }));
  return states[`${selected} ${read}`];
}

export const withoutState = {
  shouldForwardProp: (name: string) => name !== 'selected' && name !== 'read',
};
