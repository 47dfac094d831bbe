import { pickContrasting, TEXT_CONTRAST } from 'lib/theme/contrast';
import { withReadableText } from 'lib/theme/readableTheme';
import { buildDarkTheme, buildThemeFromSettings, type NeutralPalette } from 'lib/theme/theme';
import { expect, it } from 'vitest';
import {
  getHueNeutralPalette,
  getSelectedColorFromNeutralPalette,
  OPTIONS,
} from './neutralPalettes';

const themesWith = (neutral: NeutralPalette) => {
  const light = buildThemeFromSettings({
    theme_settings: { color: { primary: '#112233', neutral } },
  });
  return [light, buildDarkTheme(light)];
};

it('recognises each palette, which members see unchanged', () => {
  for (const { value } of OPTIONS) {
    const palette = getHueNeutralPalette(value);
    const expected = value === 'custom' ? 'default' : value;
    expect(getSelectedColorFromNeutralPalette(palette)).toBe(expected);
    for (const theme of themesWith(palette)) expect(withReadableText(theme)).toEqual(theme);
  }
  const edited = { ...getHueNeutralPalette('brown'), 50: '#EFEBE9' };
  expect(getSelectedColorFromNeutralPalette(edited)).toBe('custom');
});

it.each(['#ffffff', '#000000', '#808080'])('keeps text readable if every shade is %s', (shade) => {
  const palette = getHueNeutralPalette('default');
  const flat = Object.fromEntries(Object.keys(palette).map((key) => [key, shade]));
  for (const theme of themesWith(flat as unknown as NeutralPalette)) {
    const { neutral, white } = withReadableText(theme).color;
    for (const background of [white, neutral[50], neutral[100]]) {
      const shown = pickContrasting([neutral[600], '#ff0000'], background, TEXT_CONTRAST);
      expect(shown).toBe(neutral[600]);
    }
  }
});

it.each(['#ff5300', '#e0457b', '#767676'])(
  'keeps text readable on the brand colour %s',
  (brand) => {
    const { color } = withReadableText(
      buildThemeFromSettings({
        theme_settings: { color: { primary: '#112233', secondary: brand } },
      }),
    );
    const text = color.derivedSecondaryText;
    expect(pickContrasting([text, '#ff0000'], brand, TEXT_CONTRAST)).toBe(text);
  },
);
