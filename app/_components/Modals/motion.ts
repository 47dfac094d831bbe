import { css, keyframes } from '@emotion/react';

const fadeIn = keyframes`from { opacity: 0; }`;
const fadeOut = keyframes`to { opacity: 0; }`;
const slideIn = keyframes`from { transform: translateY(100vh); }`;
const slideOut = keyframes`to { transform: translateY(100vh); }`;

export interface Motion {
  leaving: boolean;
  /** Milliseconds. */
  duration: number;
  slides: boolean;
}

/**
 * Only the exit keeps its last frame. An entrance that did so left some dialogs unpainted in
 * Chromium.
 */
const run = (animation: typeof fadeIn, { duration, leaving }: Motion) =>
  css`animation: ${animation} ${duration}ms ease-out ${leaving ? 'forwards' : 'none'};`;

export const slide = (motion: Motion) => run(motion.leaving ? slideOut : slideIn, motion);
const fade = (motion: Motion) => run(motion.leaving ? fadeOut : fadeIn, motion);

/** A dialog's enter and exit animation. Always a fade under `prefers-reduced-motion`. */
export const enterAndExit = (motion: Motion) => css`
  ${motion.slides ? slide(motion) : fade(motion)}
  @media (prefers-reduced-motion: reduce) {
    ${fade(motion)}
  }
`;
