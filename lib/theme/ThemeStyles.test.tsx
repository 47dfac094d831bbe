import { ThemeProvider } from '@emotion/react';
import styled from '@emotion/styled';
import { render } from '@testing-library/react';
import { memo } from 'react';
import { expect, it } from 'vitest';
import { ThemeStyles } from './ThemeStyles';
import { defaultTheme, type Theme } from './theme';

const Header = styled.div`
  background: ${({ theme }) => theme.color.primary};
`;
const Fixed = styled.p`
  color: #010203;
`;
const Content = memo(() => (
  <Header>
    <Fixed />
  </Header>
));

const inTheme = (primary: string) => {
  const theme: Theme = { ...defaultTheme, color: { ...defaultTheme.color, primary } };
  return (
    <ThemeProvider theme={theme}>
      <ThemeStyles>
        <Content />
      </ThemeStyles>
    </ThemeProvider>
  );
};

it('removes the rules of a replaced theme, and no others', () => {
  const { rerender } = render(inTheme('#111111'));
  rerender(inTheme('#222222'));
  const rules = document.head.textContent;
  expect(rules).not.toContain('#111111');
  expect(rules).toContain('#222222');
  expect(rules).toContain('#010203');
});
