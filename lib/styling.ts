/** Entry point for the theme and styled components. */

export { ThemeProvider, useTheme } from '@emotion/react';
export { default as styled } from '@emotion/styled';
export { DarkModeProvider, useDarkMode, withDarkModeProvider } from './theme/DarkModeProvider';
export { GlobalStyle } from './theme/GlobalStyle';
export { stackingLevels } from './theme/stackingLevels';
export { T1, T2, T3, T4, T5, T6, T7, TBadge, TInput } from './theme/textStyles';
export { defaultNeutralPalette, defaultPrimaryColor, type Theme } from './theme/theme';
export { withThemeProvider } from './theme/withThemeProvider';
