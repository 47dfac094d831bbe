import { getColorInfo, isCSSColor, isReadableColor } from './colors';

export const SHADES = [50, 100, 200, 300, 400, 500, 600, 700] as const;
export type Shade = (typeof SHADES)[number];
/** 50 is the lightest shade of the light theme, 700 the darkest. */
export type NeutralPalette = Record<Shade, string>;

export const defaultPrimaryColor = '#9E3C84';

export const defaultNeutralPalette: NeutralPalette = {
  50: '#EEEEF2',
  100: '#E3E3EB',
  200: '#D8D9E8',
  300: '#B8BAD6',
  400: '#7F8099',
  500: '#575878',
  600: '#3C3E5A',
  700: '#21233E',
};

export interface Theme {
  color: {
    primary: string;
    primaryText: string;
    secondary: string;
    derivedSecondary: string;
    derivedSecondaryText: string;
    neutral: NeutralPalette;
    sidebar: string;
    sidebarSelected: string;
    sidebarCustom: Partial<Record<string, string>> | null;
    /** Empty if the organisation chose none: errors then have the primary colour. */
    errorColor: string;
    white: string;
    indexedBackgrounds: string[];
  };
  dimensions: typeof dimensions;
  shadow: typeof shadow;
  /** `low` is a window in which bars must make room, as on a phone on its side or at 400 % zoom. */
  mediaBreakpoints: { mobile: string; tablet: string; low: string };
  font: { family: string; style: string };
}

const dimensions = {
  headerHeight: 'var(--header-height, 3.375rem)',
  lockedSidebarWidth: 320,
  unlockedSidebarWidth: 52,
  rightDrawerPost: 600,
  rightDrawerUser: 416,
};

const shadow = {
  header:
    '0px 2px 4px -1px rgba(0,0,0,0.2), 0px 4px 5px 0px rgba(0,0,0,0.14), 0px 1px 10px 0px rgba(0,0,0,0.12);',
  light: '0px 2px 6px rgba(0, 0, 0, 0.12)',
  medium: '0px 2px 6px rgba(0, 0, 0, 0.24)',
  big: '0px 8px 16px rgba(0, 0, 0, 0.24)',
  dark: '0px 2px 6px rgba(0, 0, 0, 0.32)',
  darkUpward: '0px -2px 6px rgba(0, 0, 0, 0.32)',
  inner: 'inset 0px 1px 6px rgba(0, 0, 0, 0.12)',
};

export const defaultTheme: Theme = {
  color: {
    primary: defaultPrimaryColor,
    primaryText: defaultNeutralPalette[50],
    secondary: '',
    derivedSecondary: defaultPrimaryColor,
    derivedSecondaryText: defaultNeutralPalette[50],
    neutral: defaultNeutralPalette,
    sidebar: defaultNeutralPalette[600],
    sidebarSelected: defaultNeutralPalette[400],
    sidebarCustom: null,
    errorColor: '',
    white: '#ffffff',
    indexedBackgrounds: [
      defaultNeutralPalette[300],
      '#CF2472',
      '#16A086',
      '#F5735D',
      '#A489C0',
      '#6D9A35',
      '#00588F',
      '#F68028',
      '#5F3577',
      '#003F2E',
      '#012851',
      '#67BCDA',
      '#FFCA30',
    ],
  },
  dimensions,
  shadow,
  mediaBreakpoints: {
    mobile: '(max-width: 640px)',
    tablet: '(max-width: 1240px)',
    low: '(max-height: 352px)',
  },
  font: { family: "'Assistant', sans-serif", style: 'normal' },
};

/** The colours an organisation chose, as its settings document holds them. */
export interface ThemeColors {
  primary: string;
  secondary?: string | null;
  /** Absent or null for the default shades. */
  neutral?: Partial<NeutralPalette> | null;
  sidebarCustom?: Record<string, string> | null;
  errorColor?: string;
}

/** The part of the settings document that decides the theme. */
export interface ThemedDocument {
  app_settings?: { theme_color_a?: string; theme_color_b?: string | null } | null;
  theme_settings?: { color: ThemeColors } | null;
}

function chosenColors({ app_settings, theme_settings }: ThemedDocument): ThemeColors {
  if (theme_settings) return theme_settings.color;
  const primary = app_settings?.theme_color_a ?? defaultPrimaryColor;
  return { primary, secondary: app_settings?.theme_color_b };
}

/** The entries that are colours. Components put them into style sheets as they are. */
const checked = <Palette extends object>(palette: Palette | null | undefined) =>
  Object.fromEntries(
    Object.entries(palette ?? {}).filter(([, color]) => isCSSColor(color)),
  ) as Partial<Palette>;

/** Builds the organisation's theme. Whatever is no colour becomes the default. */
export function buildThemeFromSettings(document: ThemedDocument): Theme {
  const colors = chosenColors(document);
  const readable = (color: unknown) => (isReadableColor(color) ? color : '');
  const primary = getColorInfo(readable(colors.primary) || defaultPrimaryColor);
  const chosenSecondary = readable(colors.secondary);
  const secondary = chosenSecondary ? getColorInfo(chosenSecondary) : undefined;
  const derived = secondary ?? primary;
  const neutral = { ...defaultNeutralPalette, ...checked(colors.neutral) };
  return {
    ...defaultTheme,
    color: {
      ...defaultTheme.color,
      primary: primary.hexString,
      primaryText: primary.contrast,
      secondary: secondary?.hexString ?? '',
      derivedSecondary: derived.hexString,
      derivedSecondaryText: derived.contrast,
      neutral,
      sidebar: neutral[600],
      sidebarSelected: neutral[400],
      sidebarCustom: colors.sidebarCustom ? checked(colors.sidebarCustom) : null,
      errorColor: readable(colors.errorColor),
    },
  };
}

/** The dark variant of a theme: the neutral palette is reversed, brand colours are unchanged. */
export function buildDarkTheme(theme: Theme): Theme {
  const { neutral } = theme.color;
  const mirrored = SHADES.map((shade, index) => [shade, neutral[SHADES.at(-1 - index) ?? shade]]);
  return {
    ...theme,
    color: {
      ...theme.color,
      neutral: Object.fromEntries(mirrored) as NeutralPalette,
      white: '#222222',
      sidebar: neutral[300],
      sidebarSelected: neutral[200],
    },
  };
}
