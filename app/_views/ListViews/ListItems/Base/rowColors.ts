import { css, type SerializedStyles } from '@emotion/react';
import type { Theme } from 'lib/styling';
import { standingOut, TEXT_CONTRAST } from 'lib/theme/contrast';
import { readableOn } from 'lib/theme/readableOn';

export interface RowState {
  /** The row's record is the one open beside the list. */
  selected?: boolean;
  read?: boolean;
}

/** What is new stands out by its title, what is read steps back, and the open row is turned over. */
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
  const quiet = standingOut([neutral[400], neutral[500]], white, TEXT_CONTRAST);
  return {
    cover: neutral[50],
    glyph: neutral[600],
    title: read ? quiet : readableOn(white, derivedSecondary),
    text: read ? quiet : neutral[500],
    quiet,
  };
}

/** One of the colours, inside an element with `rowColors`. */
export const rowColor = (name: keyof ReturnType<typeof paletteOf>) => `var(--row-${name})`;

const variables = (palette: Record<string, string>) =>
  css(Object.fromEntries(Object.entries(palette).map(([name, value]) => [`--row-${name}`, value])));

const known = new WeakMap<Theme, Record<string, SerializedStyles>>();

/**
 * Gives a row and all that stands in it the colours of its state. Rows come by the dozen while a list is
 * scrolled, so each state's colours are worked out once.
 */
export function rowColors({ theme, selected, read }: RowState & { theme: Theme }) {
  const states = known.get(theme) ?? {};
  known.set(theme, states);
  states[`${selected} ${read}`] ??= variables(paletteOf(theme, { selected, read }));
  return states[`${selected} ${read}`];
}

export const withoutState = {
  shouldForwardProp: (name: string) => name !== 'selected' && name !== 'read',
};
