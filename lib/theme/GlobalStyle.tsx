import { css, Global } from '@emotion/react';
import { ICON_CONTRAST } from './contrast';
import { useDarkMode } from './DarkModeProvider';
import { readableOn } from './readableOn';
import { stackingLevels } from './stackingLevels';
import type { Theme } from './theme';

/** Global CSS for the current theme. */
export function GlobalStyle() {
  const [dark] = useDarkMode();
  return <Global styles={(theme) => [page(theme, Boolean(dark)), controls, highContrast]} />;
}

const page = ({ color, font, mediaBreakpoints }: Theme, dark: boolean) => css`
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
    /* The brand colour, made out on any surface. Dark ones replace it by that of their text. */
    --accent: ${readableOn(color.neutral[200], color.primary, ICON_CONTRAST)};
    --scrollbar: ${color.neutral[300]};
  }
  :focus-visible {
    outline: 2px solid var(--accent);
  }
  @media ${mediaBreakpoints.low} {
    html {
      --header-height: 2.5rem;
    }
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
    background: var(--scrollbar);
  }
  /* Where the standard properties are known too, they would replace the shape above. */
  @supports not selector(::-webkit-scrollbar-thumb) {
    * {
      scrollbar-width: thin;
      scrollbar-color: var(--scrollbar) transparent;
    }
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
  /* A phone's browser zooms into a field with smaller text, and stays there. */
  @media (pointer: coarse) {
    input:not([type='checkbox'], [type='radio']),
    textarea,
    select,
    [contenteditable='true'] {
      font-size: max(1rem, 16px) !important;
    }
  }
  /* The library's buttons take theirs away. */
  .MuiButtonBase-root.Mui-focusVisible {
    outline: 2px solid var(--accent);
    outline-offset: -2px;
  }
  .tooltip-popper {
    z-index: ${stackingLevels.tooltip} !important;
  }
`;

/** High contrast replaces all colours, and with them whatever only a background or a shadow shows. */
const highContrast = css`
  @media (forced-colors: active) {
    html {
      --accent: Highlight;
    }
    input:not([type='checkbox'], [type='radio']),
    textarea,
    select,
    [contenteditable='true'],
    [role='combobox'] {
      outline: 1px solid ButtonBorder;
    }
    :is([role='option'], [role='treeitem'], [role='row'], [role='tab'])[aria-selected='true'],
    [aria-current]:not([aria-current='false'], [aria-current='true'] *),
    [aria-pressed='true'] {
      outline: 2px solid Highlight;
      outline-offset: -2px;
    }
    button[aria-pressed='true'] {
      background: Highlight !important;
      color: HighlightText !important;
      forced-color-adjust: none;
    }
    [role='dialog'] {
      outline: 2px solid !important;
    }
    :focus-visible {
      outline: 3px solid Highlight !important;
    }
    /* Their list cuts off what is around them. */
    :is([role^='menuitem'], [role='option'], [role='treeitem'], [role='tab']):focus-visible {
      outline-offset: -3px !important;
    }
  }
`;
