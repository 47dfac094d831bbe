/*
 * Checks how the branding editor's state moves: what an exit, a revert or a changed theme does to
 * the colours, which edits share a snapshot, what counts as previewable and what a preview gets
 * for invalid text. The states begin with `openBranding` on a theme built from settings, then pass
 * through the functions under test.
 */
import { buildThemeFromSettings, type ThemeColors } from 'lib/theme/theme';
import { describe, expect, it, test } from 'vitest';
import {
  colorOf,
  editColors,
  followPreview,
  isModified,
  openBranding,
  previewOf,
  type WorkingColors,
} from './workingColors';

const themeOf = (color: Partial<ThemeColors> = {}) =>
  buildThemeFromSettings({ theme_settings: { color: { primary: '#112233', ...color } } });

/**
 * An end is recognised by a counter that differs from the one in the state. Against `started`, the
 * next two are an exit and a revert, and `started` itself is no end.
 */
const started = { exitToggle: 0, revertToggle: 0 } as const;
const exited = { exitToggle: 1, revertToggle: 0 } as const;
const reverted = { exitToggle: 0, revertToggle: 1 } as const;

describe('when a preview ends', () => {
  const saved = themeOf();
  const { colors: start } = openBranding(saved, started);
  // Differs from both the saved colours and the edit, so a return to the wrong one of the three
  // shows.
  const first = { ...start, primaryColor: colorOf('#111111') };
  const edited: WorkingColors = {
    ...start,
    primaryColor: colorOf('#222222'),
    errorColor: colorOf('#333333'),
    customNeutralPalette: { ...start.customNeutralPalette, 50: '#444444' },
  };
  const state = { colors: edited, snapshot: first, ends: started, saved: start };

  it.each([
    [
      'exit returns to the snapshot, but keeps the shades',
      exited,
      saved,
      { ...first, customNeutralPalette: edited.customNeutralPalette },
    ],
    ['revert returns to the saved theme', reverted, saved, start],
    [
      'a theme that changes by itself overwrites nothing',
      started,
      themeOf({ primary: '#999999' }),
      edited,
    ],
  ])('%s', (_, ends, theme, expected) => {
    const after = followPreview(state, theme, ends);
    expect(after.colors).toEqual(expected);
    // The first call stored the new counters, so the same ones again must change nothing.
    expect(followPreview(after, theme, ends)).toEqual(after);
  });
});

it.each([
  ['an edit', ['#111111', '#222222'], '#111111'],
  ['a colour typed by digits', ['#111111', '#222233', '#222233', '#223344'], '#111111'],
])('exiting undoes %s', (_, edits, expected) => {
  // "#222233" shortens to "#223", which "#223344" continues, so the last step keeps the snapshot
  // "#111111" taken when "#222233" replaced it.
  const state = edits.reduce(
    (latest, text) => editColors(latest, { primaryColor: colorOf(text) }),
    openBranding(themeOf(), started),
  );
  expect(state.snapshot.primaryColor).toEqual(colorOf(expected));
});

test.each<[string, boolean, Partial<WorkingColors>]>([
  ['nothing', false, {}],
  ['the primary colour', true, { primaryColor: colorOf('#112234') }],
  ['a secondary colour that is switched on', true, { secondaryColor: colorOf('#112233') }],
  ['a secondary colour that is switched off', false, { secondaryColor: null }],
  ['the error colour', true, { errorColor: colorOf('#000000') }],
  ['a sidebar that is switched off', false, { sidebarPalette: null }],
])('a change of %s can be previewed: %s', (_, expected, change) => {
  // A sidebar is set so that switching it off is a real change, which still gives nothing to
  // preview.
  const sidebarCustom = { iconColor: '#000000', backgroundColor: '#ffffff' };
  const theme = themeOf({ errorColor: '#445566', sidebarCustom });
  const { colors } = openBranding(theme, started);
  expect(isModified({ ...colors, ...change }, theme)).toBe(expected);
});

test('a preview shows the last valid colour in place of invalid text', () => {
  const { colors } = openBranding(themeOf(), started);
  // `hex` holds the last valid colour, and `error` marks the text as invalid.
  const invalid = { hex: 'ABCDEF', error: 'No colour' };
  const palette = { ...colors.customNeutralPalette, 700: invalid };
  expect(previewOf({ ...colors, customNeutralPalette: palette })).toMatchObject({
    primaryColor: '#112233',
    secondaryColor: '',
    customNeutralPalette: { 700: '#ABCDEF' },
    sidebarPalette: null,
  });
});
