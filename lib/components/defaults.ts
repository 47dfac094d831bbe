import { defaultTheme, type Shade, type Theme } from 'lib/theme/theme';

/** A theme colour that also stands before the organisation's theme is known. */
export const neutral =
  (shade: Shade) =>
  ({ theme }: { theme: Partial<Theme> }) =>
    (theme.color ?? defaultTheme.color).neutral[shade];

export const white = ({ theme }: { theme: Partial<Theme> }) =>
  (theme.color ?? defaultTheme.color).white;
