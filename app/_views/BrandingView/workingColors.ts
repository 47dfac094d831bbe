import { type ColorValue, parseHex, toColorText } from 'app/_components/ColorPicker/colorValue';
import { mergeEdits } from 'app/_helpers/unsavedWork/mergeEdits';
import type { PreviewColors } from 'lib/settings/SettingsContext';
import { SHADES, type Shade, type Theme } from 'lib/theme/theme';

export const SIDEBAR_COLORS = [
  'backgroundColor',
  'selectColor',
  'textColor',
  'textSelectedColor',
  'iconColor',
  'iconSelectedColor',
] as const;
export type SidebarColor = (typeof SIDEBAR_COLORS)[number];

/** "#" and six digits. A value with an error stands for text that is no colour. */
type PaletteEntry = string | ColorValue;
export type EditedNeutrals = Record<Shade, PaletteEntry>;
export type EditedSidebar = Record<SidebarColor, PaletteEntry>;

/** The colours being edited. Null switches an optional one off. */
export interface WorkingColors {
  primaryColor: ColorValue;
  secondaryColor: ColorValue | null;
  errorColor: ColorValue | null;
  customNeutralPalette: EditedNeutrals;
  sidebarPalette: EditedSidebar | null;
}

/** The settings provider's counters: each flips when a preview ends in that way. */
export interface PreviewEnds {
  exitToggle: 0 | 1;
  revertToggle: 0 | 1;
}

export interface BrandingState {
  colors: WorkingColors;
  /** The colours that return when a preview is exited. */
  snapshot: WorkingColors;
  ends: PreviewEnds;
  /** The saved colours that the edits are made on. */
  saved: WorkingColors;
}

/** Saved themes hold upper-case digits. */
export const colorOf = (text: string): ColorValue => ({
  hex: (parseHex(text) ?? '').toUpperCase(),
});

const optionalColor = (text: string) => (parseHex(text) ? colorOf(text) : null);

/** A palette's colours in a fixed order, so that equal palettes have equal JSON. */
function inOrder<Key extends string | number, Entry>(
  keys: readonly Key[],
  entryOf: (key: Key) => Entry,
) {
  return Object.fromEntries(keys.map((key) => [key, entryOf(key)])) as Record<Key, Entry>;
}

const sidebarOf = <Entry>(entryOf: (key: SidebarColor) => Entry) =>
  inOrder(SIDEBAR_COLORS, entryOf);

export function savedColors({ color }: Theme): WorkingColors {
  const { sidebarCustom } = color;
  return {
    primaryColor: colorOf(color.primary),
    secondaryColor: optionalColor(color.secondary),
    errorColor: optionalColor(color.errorColor),
    customNeutralPalette: inOrder(SHADES, (shade) => color.neutral[shade]),
    sidebarPalette: sidebarCustom && sidebarOf((key) => sidebarCustom[key] ?? ''),
  };
}

/** The displayed theme may be a preview, which goes on as unsaved edits. */
export function openBranding(theme: Theme, ends: PreviewEnds, savedTheme = theme): BrandingState {
  const colors = savedColors(theme);
  return { colors, snapshot: colors, ends, saved: savedColors(savedTheme) };
}

/** Takes over what a colleague has saved, and keeps the edits. */
export function receiveSaved(state: BrandingState, saved: WorkingColors): BrandingState {
  const rebased = (colors: WorkingColors) => mergeEdits(state.saved, colors, saved);
  return {
    ...state,
    colors: rebased(state.colors),
    snapshot: rebased(state.snapshot),
    saved,
  };
}

/**
 * Ends a preview in the editor too: a revert goes back to the saved theme, an exit to the snapshot,
 * except for the neutral palette. Otherwise the theme follows the editor and never the reverse, so
 * a preview can't overwrite a later edit.
 */
export function followPreview(
  state: BrandingState,
  theme: Theme,
  ends: PreviewEnds,
): BrandingState {
  const { colors, snapshot, ends: before } = state;
  if (ends.exitToggle !== before.exitToggle) {
    const { customNeutralPalette } = colors;
    return { ...state, colors: { ...snapshot, customNeutralPalette }, ends };
  }
  if (ends.revertToggle !== before.revertToggle) return openBranding(theme, ends);
  return { ...state, ends };
}

const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** Whether there is anything to preview. Letter case counts; switching a colour off does not. */
export function isModified(colors: WorkingColors, theme: Theme): boolean {
  const saved = savedColors(theme);
  const { primary, secondary, errorColor } = theme.color;
  const differs = (value: ColorValue | null, text: string) =>
    value !== null && toColorText(value) !== text;
  return (
    differs(colors.primaryColor, primary) ||
    differs(colors.secondaryColor, secondary) ||
    differs(colors.errorColor, errorColor) ||
    !isSame(colors.customNeutralPalette, saved.customNeutralPalette) ||
    (colors.sidebarPalette !== null && !isSame(colors.sidebarPalette, saved.sidebarPalette))
  );
}

const textOf = (value: ColorValue | null) => (value ? toColorText(value) : '');

/** The colours as a preview shows them: invalid text counts as the last valid colour. */
export function previewOf(colors: WorkingColors): PreviewColors {
  const { customNeutralPalette: neutral, sidebarPalette: sidebar } = colors;
  return {
    primaryColor: textOf(colors.primaryColor),
    secondaryColor: textOf(colors.secondaryColor),
    errorColor: textOf(colors.errorColor),
    customNeutralPalette: inOrder(SHADES, (shade) => toColorText(neutral[shade])),
    sidebarPalette: sidebar && sidebarOf((key) => toColorText(sidebar[key])),
  };
}

const textsOf = (colors: WorkingColors): string[] =>
  Object.values(previewOf(colors)).flatMap((part) =>
    typeof part === 'string' ? part : Object.values(part ?? {}),
  );

/** Typing "#112233" passes through "#112", which is read as "#111122". */
function isTypedFurther(before: WorkingColors, after: WorkingColors) {
  const typed = textsOf(before);
  const texts = textsOf(after);
  const continues = (text: string, index: number) => {
    const previous = typed[index] ?? '';
    const short = previous.replace(/^#(.)\1(.)\2(.)\3$/, '#$1$2$3');
    return text === previous || (previous !== '' && text.startsWith(short));
  };
  return texts.length === typed.length && texts.every(continues);
}

/**
 * Changes colours so that exiting a preview undoes this edit, but none before it. `isContinued`
 * tells that the previous change belongs to the same edit.
 */
export function editColors(
  state: BrandingState,
  changes: Partial<WorkingColors>,
  isContinued = false,
): BrandingState {
  const colors = { ...state.colors, ...changes };
  const isSameEdit = isContinued || isTypedFurther(state.colors, colors);
  const snapshot = isSameEdit ? state.snapshot : state.colors;
  return { ...state, colors, snapshot };
}
