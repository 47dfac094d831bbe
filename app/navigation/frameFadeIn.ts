import { css, keyframes } from '@emotion/react';

/** Milliseconds after which the content of a fading frame is readable. */
const READABLE_AFTER = 50;

/**
 * Fades the frame in over `duration` milliseconds, most of the way at once, so that it never hides
 * content that is ready. Opacity only: a transform would become the containing block of fixed children.
 */
export function frameFadeIn(duration: number) {
  const appear = keyframes`
    from { opacity: 0; }
    ${(100 * READABLE_AFTER) / duration}% { opacity: 0.95; }
  `;
  return css`
    animation: ${appear} ${duration}ms ease-out;
    @media (prefers-reduced-motion: reduce) {
      animation: none;
    }
  `;
}
