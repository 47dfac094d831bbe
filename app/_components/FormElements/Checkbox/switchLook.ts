import { css, type Theme } from '@emotion/react';
import { styled } from 'lib/styling';
import { ICON_CONTRAST } from 'lib/theme/contrast';
import { readableOn } from 'lib/theme/readableOn';

/** Track and thumb, for a real switch and for a menu row that has to look like one. */
export const switchLook = ({ theme }: { theme: Theme }) => css`
  appearance: none;
  position: relative;
  flex: none;
  margin: 0;
  width: 24px;
  height: 20px;
  border-radius: 6px;
  background: ${readableOn(theme.color.white, theme.color.neutral[300], ICON_CONTRAST)};
  cursor: inherit;
  transition: background 100ms;

  &::before {
    content: '';
    position: absolute;
    top: 4px;
    left: 5px;
    width: 8px;
    height: 12px;
    border-radius: 2px;
    background: ${theme.color.white};
    box-shadow: ${theme.shadow.medium};
    transition: left 100ms;
  }
  &:checked,
  &[data-on='true'] {
    background: var(--accent);
    &::before {
      left: 11px;
    }
  }
  @media (forced-colors: active) {
    box-sizing: border-box;
    border: 1px solid ButtonText;
    &::before {
      background: ButtonText;
      forced-color-adjust: none;
    }
    &:checked,
    &[data-on='true'] {
      background: Highlight;
      forced-color-adjust: none;
      &::before {
        background: HighlightText;
      }
    }
  }
`;

/** A non-interactive switch; set `data-on` for its state. */
export const SwitchLook = styled.span(switchLook);
