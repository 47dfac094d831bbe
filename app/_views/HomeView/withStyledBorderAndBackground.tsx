import { styled, ThemeProvider, useDarkMode, useTheme } from 'lib/styling';
import { isDarkColor } from 'lib/theme/colors';
import { buildDarkTheme } from 'lib/theme/theme';
import { type ComponentType, useMemo } from 'react';

interface CardProps {
  /** Background colour; defaults to the theme's white. */
  color?: string;
  /** Without the card, the page keeps its state but nothing surrounds it. */
  hasCard?: boolean;
}

const unstyled = { display: 'contents' };

/** Wraps a home page in the card shown beside the list. */
export const withStyledBorderAndBackground =
  <Props extends object>(Component: ComponentType<Props>) =>
  ({ color, hasCard = true, ...rest }: Props & CardProps) => {
    const [isDark] = useDarkMode();
    const theme = useTheme();
    const { white } = theme.color;
    // The colour was chosen for the light theme, so the dark one only takes a tint of it.
    const backgroundColor = color && isDark ? `color-mix(in srgb, ${color} 12%, ${white})` : color;
    const needsLightText = !isDark && isDarkColor(color);
    const cardTheme = useMemo(
      () => (needsLightText ? buildDarkTheme(theme) : theme),
      [needsLightText, theme],
    );
    return (
      <ThemeProvider theme={cardTheme}>
        <Column style={hasCard ? undefined : unstyled}>
          <Card style={hasCard ? { backgroundColor } : unstyled}>
            <Component {...(rest as Props)} />
          </Card>
        </Column>
      </ThemeProvider>
    );
  };

const Column = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  min-height: 100%;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Card = styled.div`
  box-sizing: border-box;
  margin-bottom: 0.5rem;
  padding: 3rem 0.5rem 0.5rem;
  width: 100%;
  max-width: 50rem;
  flex: 1;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
