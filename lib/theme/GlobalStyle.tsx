import { css, Global } from '@emotion/react';
import { useDarkMode } from './DarkModeProvider';
import { stackingLevels } from './stackingLevels';
import type { Theme } from './theme';

/** Global CSS for the current theme. */
export function GlobalStyle() {
  const [dark] = useDarkMode();
  return <Global styles={(theme) => [page(theme, Boolean(dark)), controls]} />;
}

const page = ({ color, font }: Theme, dark: boolean) => css`
  html,
  body {
    margin: 0;
    width: 100%;
    height: 100% !important;
    font-family: ${font.family};
    font-style: ${font.style};
  }
  html {
    background: ${color.neutral[50]};
    color-scheme: ${dark ? 'dark' : 'light'};
  }
  p {
    margin: 0;
  }
  #app {
    height: 100%;
  }
  ::-webkit-scrollbar {
    width: 0.5rem;
    height: 0.5rem;
  }
  ::-webkit-scrollbar-track,
  ::-webkit-scrollbar-thumb {
    border-radius: 0.375rem;
  }
  ::-webkit-scrollbar-thumb {
    background: ${color.neutral[300]};
  }
`;

const controls = css`
  svg {
    box-sizing: content-box !important;
  }
  input[type='time']::-webkit-inner-spin-button,
  input[type='time']::-webkit-outer-spin-button {
    display: none;
  }
  input[type='time']::-webkit-calendar-picker-indicator {
    opacity: 0;
  }
  .tooltip-popper {
    z-index: ${stackingLevels.tooltip} !important;
  }
`;
