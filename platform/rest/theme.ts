/*
 * Saves the branding form in steps: themeIn validates the colours, the images are stored, and
 * saveTheme writes the colours to the organisation, followed by an audit entry. Validation comes
 * first, so a bad colour leaves no stored file behind. The main colours can live in two places,
 * the settings and the theme colours, and saveTheme updates both together.
 */
import { logAction } from '../graphql/auditLog';
import { isAdministrator } from '../store/members';
import type { Organisation } from '../store/organisation';
import type { Body } from './body';
import { route, signedIn } from './route';
import { Reply } from './send';
import { storeUpload } from './uploads';

/**
 * Three or six hex digits without "#": "fa0" and "9e3c84" pass, "#fa0" and "fa00" don't.
 */
const COLOUR = /^(?:[0-9a-f]{3}){1,2}$/i;

/** Saves the organisation's colours and images from the branding editor. */
export const themeRoutes = [
  route(
    'POST /spinup.json',
    signedIn(({ values, uploads }, caller) => {
      const { store, member } = caller;
      if (!isAdministrator(member)) return new Reply(403, { error: 'Administrators only' });
      const theme = themeIn(values);
      if (!theme) return new Reply(422, { error: 'This is no colour' });
      // Uploads under other field names are skipped. storeUpload throws for an oversized picture,
      // which happens before any setting changes.
      const stored = uploads.flatMap((image) => {
        const setting = IMAGE_SETTINGS[image.field];
        return setting ? [[setting, storeUpload(store, image, member)]] : [];
      });
      Object.assign(store.organisation.settings, Object.fromEntries(stored));
      saveTheme(store.organisation, theme);
      const images = uploads.map(({ field, name }) => [field, name]);
      logAction(caller, 'saveThemeSettings', { ...theme, ...Object.fromEntries(images) });
      return {};
    }),
  ),
];

const IMAGE_SETTINGS: Record<string, string> = { app_icon: 'app_icon_url', app_logo: 'app_logo' };

interface SavedTheme {
  primary?: string;
  secondary?: string;
  palettes?: Record<string, unknown>;
}

/** Parses the form values; returns undefined if any of them is invalid. */
function themeIn({ theme_color, secondary_theme_color, theme_settings }: Body['values']) {
  const colours = [theme_color, secondary_theme_color].map((value) =>
    value === undefined ? undefined : String(value),
  );
  if (colours.some((colour) => colour !== undefined && !COLOUR.test(colour))) return undefined;
  const [primary, secondary] = colours.map((colour) => colour && `#${colour}`);
  try {
    // Text that isn't JSON throws and ends in undefined. Without theme_settings the palettes stay
    // undefined, which passes the check below.
    const palettes = theme_settings && JSON.parse(String(theme_settings)).color;
    if (!hasOnlyColours(palettes)) return undefined;
    return { primary, secondary, palettes } as SavedTheme;
  } catch {
    return undefined;
  }
}

/** Clients can't load a theme in which a text, at any depth, is neither empty nor "#" and digits. */
function hasOnlyColours(palette: unknown): boolean {
  if (typeof palette !== 'string') return Object.values(palette ?? {}).every(hasOnlyColours);
  return palette === '' || (palette.startsWith('#') && COLOUR.test(palette.slice(1)));
}

/** Saved palettes are merged into existing ones; primary and secondary colours override both. */
function saveTheme(organisation: Organisation, { primary, secondary, palettes }: SavedTheme): void {
  const { settings, themeColours } = organisation;
  if (primary) settings.theme_color_a = primary;
  if (secondary) settings.theme_color_b = secondary;
  // With no palettes sent and none saved, themeColours stays unset and the colours go into the
  // settings alone.
  if (palettes || themeColours) {
    // The merge is one level deep: a sent palette replaces the saved one of the same key as a
    // whole.
    organisation.themeColours = {
      ...themeColours,
      ...palettes,
      ...(primary && { primary }),
      ...(secondary && { secondary }),
    };
  }
}
