import { css } from '@emotion/react';
import type { Theme } from 'lib/styling';
import { ICON_CONTRAST, pickContrasting, TEXT_CONTRAST } from 'lib/theme/contrast';
import { readableOn } from 'lib/theme/readableOn';

/**
 * The menu's colours: the organisation's custom sidebar colours, or else shades of the theme. The
 * dark theme has a light sidebar, so each shade falls back to the next one with enough contrast.
 * Any colours can be saved, so unreadable text and invisible icons are lightened or darkened.
 */
function paletteOf({ color }: Theme) {
  const { neutral, sidebar, sidebarSelected, sidebarCustom: custom } = color;
  const text = pickContrasting([neutral[200], neutral[100], neutral[50]], sidebar, TEXT_CONTRAST);
  const icon = pickContrasting([neutral[300], neutral[200], neutral[100]], sidebar, ICON_CONTRAST);
  const selected = pickContrasting([sidebarSelected, neutral[500]], text, TEXT_CONTRAST);
  const background = custom?.backgroundColor ?? sidebar;
  const behindSelected = custom?.selectColor ?? selected;
  const heading = pickContrasting([neutral[300], text], sidebar, TEXT_CONTRAST);
  return {
    background,
    selected: behindSelected,
    text: readableOn(background, custom?.textColor ?? text),
    textSelected: readableOn(behindSelected, custom?.textSelectedColor ?? text),
    heading: readableOn(background, custom?.textColor ?? heading),
    icon: readableOn(background, custom?.iconColor ?? icon, ICON_CONTRAST),
    iconSelected: readableOn(behindSelected, custom?.iconSelectedColor ?? text, ICON_CONTRAST),
    top: custom?.backgroundColor ?? neutral[600],
    field: custom ? 'rgba(0, 0, 0, 0.15)' : neutral[700],
    fieldHover: custom ? 'rgba(0, 0, 0, 0.2)' : neutral[700],
  };
}

type SidebarColor = keyof ReturnType<typeof paletteOf>;

/** A menu colour as a CSS variable; valid inside an element styled with `sidebarColors`. */
export const sidebarColor = (name: SidebarColor) => `var(--sidebar-${name})`;

/** Defines the menu's colour variables for an element and its descendants. */
export const sidebarColors = ({ theme }: { theme: Theme }) =>
  css({
    '--accent': 'currentColor',
    ...Object.fromEntries(
      Object.entries(paletteOf(theme)).map(([name, value]) => [`--sidebar-${name}`, value]),
    ),
  });
