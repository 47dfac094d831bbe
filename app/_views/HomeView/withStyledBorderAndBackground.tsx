import { styled, useDarkMode, useTheme } from 'lib/styling';
import type { ComponentType } from 'react';

interface CardProps {
  /** Background colour; defaults to the theme's white. */
  color?: string;
}

/** Wraps a home page in the card shown beside the list. */
export const withStyledBorderAndBackground =
  <Props extends object>(Component: ComponentType<Props>) =>
  ({ color, ...rest }: Props & CardProps) => {
    const [isDark] = useDarkMode();
    const { white } = useTheme().color;
    // The colour was chosen for dark text, so the dark theme only takes a tint of it.
    const background = color && isDark ? `color-mix(in srgb, ${color} 12%, ${white})` : color;
    return (
      <Column>
        <Card style={{ background }}>
          <Component {...(rest as Props)} />
        </Card>
      </Column>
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
