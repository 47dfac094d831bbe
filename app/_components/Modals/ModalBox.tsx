import { css } from '@emotion/react';
import { stackingLevels, styled, T4 } from 'lib/styling';
import { RoundCloseButton } from './CloseButton';
import type { ModalOptions } from './ModalOptions';
import { enterAndExit, type Motion, slide } from './motion';

/** Covers the window, and scrolls when the dialog is taller than it. */
export const Layer = styled.div`
  position: fixed;
  inset: 0;
  z-index: ${stackingLevels.dialog};
  overflow: hidden auto;
  color: ${({ theme }) => theme.color.neutral[600]};
`;

export const FullScreenBox = styled.div<Motion>`
  position: relative;
  width: 100%;
  height: 100%;
  outline: none;
  background: ${({ theme }) => theme.color.white};
  ${enterAndExit}
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} and (prefers-reduced-motion: no-preference) {
    ${slide}
  }
`;

interface BoxProps extends Motion, Pick<ModalOptions, 'noPadding' | 'secondary'> {
  depth: number;
  boxWidth?: string;
  isDark: boolean;
}

export const Box = styled.div<BoxProps>`
  position: relative;
  display: flow-root;
  box-sizing: border-box;
  width: ${({ boxWidth = 'fit-content' }) => boxWidth};
  max-width: calc(100% - 1rem);
  margin: ${({ depth }) => 5 + depth}rem auto 1rem;
  padding: ${({ noPadding }) => (noPadding ? 0 : '1rem')};
  border-radius: 0.375rem;
  outline: none;
  background: ${({ theme, secondary }) =>
    secondary ? theme.color.neutral[50] : theme.color.white};
  @media ${({ theme }) => theme.mediaBreakpoints.low} {
    margin-block: 0.5rem;
  }
  ${({ isDark }) => isDark && css`border: 2px solid #ffffff;`}
  ${enterAndExit}
`;

export const TitleRow = styled.div<Pick<ModalOptions, 'noPadding'>>`
  margin-right: 3rem;
  margin-bottom: ${({ noPadding }) => (noPadding ? 0 : '1rem')};
`;

export const Title = styled(T4.withComponent('h2'))`
  margin: 0;
`;

/** In a box without padding the close button overhangs the corner, less so on phones. */
export const CornerCloseButton = styled(RoundCloseButton)`
  top: -1rem;
  right: -1rem;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    right: -0.25rem;
  }
`;
