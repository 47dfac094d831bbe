/*
 * Turns a theme and a set of variant flags into the background, text, hover, pressed and shadow
 * values of a button. `buttonColors` tests the flags from quaternary down and falls back to
 * primary when none is set. The variants all return the same five keys, so callers can use the
 * result without knowing which one was chosen.
 */
import { darken, lighten } from 'lib/theme/colors';
import { brandEdge } from 'lib/theme/readableOn';
import type { Theme } from 'lib/theme/theme';

export interface ButtonLook {
  secondary?: boolean;
  tertiary?: boolean;
  quaternary?: boolean;
}

const SHIFT = 0.1;

/**
 * Hover and pressed are computed from the brand colour, whereas the other variants pick neutral
 * shades. `brandEdge` has to yield a real shadow, as `none` is invalid within a list.
 */
const primary = (theme: Theme) => ({
  background: theme.color.primary,
  text: theme.color.primaryText,
  hover: lighten(theme.color.primary, SHIFT),
  pressed: darken(theme.color.primary, SHIFT),
  shadow: `${theme.shadow.medium}, ${brandEdge({ theme })}`,
});

const secondary = ({ color, shadow }: Theme) => ({
  background: color.neutral[600],
  text: color.white,
  hover: color.neutral[500],
  pressed: color.neutral[700],
  shadow: shadow.medium,
});

const tertiary = ({ color }: Theme) => ({
  background: 'transparent',
  text: color.neutral[600],
  hover: color.neutral[100],
  pressed: color.neutral[200],
  shadow: 'none',
});

const quaternary = ({ color, shadow }: Theme) => ({
  background: color.white,
  text: color.neutral[600],
  hover: color.neutral[50],
  pressed: color.neutral[100],
  shadow: shadow.medium,
});

/** The colours of a button variant. If several variants are set, the least prominent wins. */
export function buttonColors(theme: Theme, look: ButtonLook) {
  if (look.quaternary) return quaternary(theme);
  if (look.tertiary) return tertiary(theme);
  return look.secondary ? secondary(theme) : primary(theme);
}
