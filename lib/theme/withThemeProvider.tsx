import { ThemeProvider } from '@emotion/react';
import styled from '@emotion/styled';
import { useSettings } from 'lib/settings/SettingsContext';
import { type ComponentType, useMemo } from 'react';
import { useDarkMode } from './DarkModeProvider';
import { withReadableText } from './readableTheme';
import { ThemeStyles } from './ThemeStyles';
import { buildDarkTheme } from './theme';

/** Wraps a component in the organisation's theme, light or dark as the member prefers. */
export function withThemeProvider<P extends object>(Component: ComponentType<P>) {
  return function WithTheme(props: P) {
    const { theme } = useSettings().settings;
    const [dark] = useDarkMode();
    const current = useMemo(
      () => withReadableText(dark ? buildDarkTheme(theme) : theme),
      [dark, theme],
    );
    return (
      <ThemeProvider theme={current}>
        <ThemeStyles>
          <Box>
            <Component {...props} />
          </Box>
        </ThemeStyles>
      </ThemeProvider>
    );
  };
}

const Box = styled.div`
  width: 100%;
  height: 100%;
  color: ${({ theme }) => theme.color.neutral[600]};
`;
