import { css, type Theme } from '@emotion/react';
import { styled } from 'lib/styling';

/** Track and thumb, for a real switch and for a menu row that has to look like one. */
export const switchLook = ({ theme }: { theme: Theme }) => css`
  appearance: none;
  position: relative;
  flex: none;
  margin: 0;
  width: 24px;
  height: 20px;
  border-radius: 6px;
  background: ${theme.color.neutral[300]};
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
    background: ${theme.color.primaryText};
    box-shadow: ${theme.shadow.medium};
    transition: left 100ms;
  }
  &:checked,
  &[data-on='true'] {
    background: ${theme.color.primary};
    &::before {
      left: 11px;
    }
  }
`;

/** A non-interactive switch; set `data-on` for its state. */
export const SwitchLook = styled.span(switchLook);
