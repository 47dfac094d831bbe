import { getWirecall } from 'app/_helpers/wirecall';
import type { PhraseId } from 'app/_translate';
import { PhraseError } from 'app/_translate/PhraseError';
import { useTranslation } from 'app/_translate/TranslationContext';
import { clearCachedResponses } from 'app/sw/responseStore';
import { sendSetting } from 'app/vantor/client/repeatLink';
import { useState } from 'react';

/** A colour as text or as a picker's value, which has an `error` if its text is no colour. */
type Color = string | { hex: string; error?: string };
type Palette = Record<string, Color>;

export interface ThemeSettingsInput {
  primaryColor?: Color | null;
  secondaryColor?: Color | null;
  errorColor?: Color | null;
  neutralPalette?: Palette | null;
  sidebarPalette?: Palette | null;
  appIconFile?: File | null;
  appLogoFile?: File | null;
}

/** Its phrase is the colour's name. */
class InvalidColor extends PhraseError {}

/**
 * The colour as six digits. Every client reads the saved theme before it can show anything, so no
 * other form may reach the server. Throws the colour's name if it is invalid.
 */
function digitsOf(color: Color, name: PhraseId) {
  const { hex, error } = typeof color === 'string' ? { hex: color } : color;
  const digits = /^#?((?:[\da-f]{3}){1,2})$/i.exec(hex)?.[1];
  if (!digits || error) throw new InvalidColor(name);
  return digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
}

const savedPalette = (palette: Palette, name: PhraseId) =>
  Object.fromEntries(
    Object.entries(palette).map(([key, color]) => [key, `#${digitsOf(color, name)}`]),
  );

/** The request's form. Throws an `InvalidColor` for the first colour that can't be saved. */
export function themeForm(input: ThemeSettingsInput) {
  const { primaryColor, secondaryColor, errorColor, neutralPalette, sidebarPalette } = input;
  const { appIconFile, appLogoFile } = input;
  const primary = primaryColor && digitsOf(primaryColor, 'color_primary');
  const secondary = secondaryColor && digitsOf(secondaryColor, 'color_secondary');
  const form = new FormData();
  if (primary) form.append('theme_color', primary);
  if (secondary) form.append('secondary_theme_color', secondary);
  if (appIconFile) form.append('app_icon', appIconFile);
  if (appLogoFile) form.append('app_logo', appLogoFile);
  if (!neutralPalette && !sidebarPalette && !errorColor) return form;

  const color = {
    errorColor: errorColor ? `#${digitsOf(errorColor, 'color_error')}` : '',
    neutral: neutralPalette ? savedPalette(neutralPalette, 'color_neutral_palette') : null,
    sidebarCustom: sidebarPalette ? savedPalette(sidebarPalette, 'color_sidebar_palette') : null,
    primary: `#${primary}`,
    secondary: secondary ? `#${secondary}` : '',
  };
  // Clients can't read a theme without it.
  if (!primary) throw new TypeError('The primary colour is missing');
  form.append('theme_settings', JSON.stringify({ color }));
  return form;
}

/**
 * Saves the organisation's colours and images; reload the settings to apply them. Resolves to
 * "success", to a message about an invalid colour, or to undefined if the save failed.
 */
export function useSaveThemeSettings() {
  const { translate } = useTranslation();
  const [loading, setLoading] = useState(false);
  const [error, setError] = useState(false);

  async function saveThemeSettings(input: ThemeSettingsInput) {
    setError(false);
    try {
      const form = themeForm(input);
      setLoading(true);
      void clearCachedResponses();
      await sendSetting(() => getWirecall().post('/spinup.json', form));
      return 'success';
    } catch (failure) {
      if (failure instanceof InvalidColor) {
        return translate('invalid_hexadecimal_error', { color: translate(failure.id) });
      }
      console.warn(failure);
      setError(true);
    } finally {
      setLoading(false);
    }
  }

  return { saveThemeSettings, error, loading };
}
