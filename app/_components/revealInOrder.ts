import { css, keyframes } from '@emotion/react';

const hidden = keyframes`
  from, to {
    visibility: hidden;
  }
`;

/**
 * For a column whose children don't know their height at first and mark that with `data-loading`.
 * What follows such a child stays hidden, so that it doesn't jump. It is an animation so that a
 * request that hangs holds the page back for two seconds only.
 */
export const revealInOrder = css`
  & > :is([data-loading='true'], :has([data-loading='true'])) ~ * {
    animation: ${hidden} 2s;
  }
`;
