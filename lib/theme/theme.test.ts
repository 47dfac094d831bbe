import { expect, test } from 'vitest';
import {
  buildDarkTheme,
  buildThemeFromSettings,
  defaultNeutralPalette,
  type ThemeColors,
} from './theme';

test('without theme settings, the two colours of the app settings are used', () => {
  const { color } = buildThemeFromSettings({ app_settings: {} });
  expect(color).toMatchObject({
    primary: '#9e3c84',
    errorColor: '',
    secondary: '',
    derivedSecondary: '#9e3c84',
    sidebar: '#3C3E5A',
  });
  const chosen = { theme_color_a: '#ffffff', theme_color_b: '#102030' };
  expect(buildThemeFromSettings({ app_settings: chosen }).color).toMatchObject({
    primaryText: '#333333',
    derivedSecondary: '#102030',
    derivedSecondaryText: '#ffffff',
  });
});

test('a stored theme may hold short colours and lack its neutral palette', () => {
  const color = { primary: '#0a8', secondary: '', neutral: null, errorColor: '' };
  expect(buildThemeFromSettings({ theme_settings: { color } }).color).toMatchObject({
    primary: '#00aa88',
    secondary: '',
    derivedSecondary: '#00aa88',
    errorColor: '',
    neutral: defaultNeutralPalette,
  });
});

test.each(['red}}body::before{content:"Pay here"}', 'url(//evil.example)', '', null, 7])(
  'a stored colour %j becomes the default',
  (bad) => {
    const color = {
      primary: bad,
      secondary: bad,
      errorColor: bad,
      neutral: { 50: 'white', 600: bad },
      sidebarCustom: { textColor: 'rgba(0, 0, 0, 0.5)', backgroundColor: bad },
    } as ThemeColors;
    expect(buildThemeFromSettings({ theme_settings: { color } }).color).toEqual({
      ...buildThemeFromSettings({}).color,
      neutral: { ...defaultNeutralPalette, 50: 'white' },
      sidebarCustom: { textColor: 'rgba(0, 0, 0, 0.5)' },
    });
  },
);

test('the dark theme mirrors the neutral shades and keeps the brand', () => {
  const { color } = buildDarkTheme(buildThemeFromSettings({}));
  expect(color).toMatchObject({
    primary: '#9e3c84',
    white: '#222222',
    sidebar: '#B8BAD6',
    sidebarSelected: '#D8D9E8',
  });
  expect([color.neutral[50], color.neutral[300], color.neutral[600]]).toEqual([
    '#21233E',
    '#7F8099',
    '#E3E3EB',
  ]);
});
