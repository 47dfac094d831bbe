import { css } from '@emotion/react';
import type { Theme } from 'lib/styling';
import { ICON_CONTRAST, standingOut, TEXT_CONTRAST } from 'lib/theme/contrast';

/**
 * The colours of the menu: the organisation's own for the sidebar, or else shades of the theme. The
 * dark theme has a light sidebar, so there the usual shades give way to the next ones that can be read.
 */
function paletteOf({ color }: Theme) {
  const { neutral, sidebar, sidebarSelected, sidebarCustom: custom } = color;
  const text = standingOut([neutral[200], neutral[100], neutral[50]], sidebar, TEXT_CONTRAST);
  const icon = standingOut([neutral[300], neutral[200], neutral[100]], sidebar, ICON_CONTRAST);
  const selected = standingOut([sidebarSelected, neutral[500]], text, TEXT_CONTRAST);
  return {
    background: custom?.backgroundColor ?? sidebar,
    selected: custom?.selectColor ?? selected,
    text: custom?.textColor ?? text,
    textSelected: custom?.textSelectedColor ?? text,
    heading: custom?.textColor ?? standingOut([neutral[300], text], sidebar, TEXT_CONTRAST),
    icon: custom?.iconColor ?? icon,
    iconSelected: custom?.iconSelectedColor ?? text,
    top: custom?.backgroundColor ?? neutral[600],
    field: custom ? 'rgba(0, 0, 0, 0.15)' : neutral[700],
    fieldHover: custom ? 'rgba(0, 0, 0, 0.2)' : neutral[700],
  };
}

type SidebarColor = keyof ReturnType<typeof paletteOf>;

/** One of the colours, inside an element with `sidebarColors`. */
export const sidebarColor = (name: SidebarColor) => `var(--sidebar-${name})`;

/** Gives an element and all that stands in it the colours of the menu. */
export const sidebarColors = ({ theme }: { theme: Theme }) =>
  css(
    Object.fromEntries(
      Object.entries(paletteOf(theme)).map(([name, value]) => [`--sidebar-${name}`, value]),
    ),
  );
