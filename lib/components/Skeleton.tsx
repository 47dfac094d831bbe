/*
 * Draws a placeholder shape with a band sweeping across it. `Skeleton` sets the size inline, so a
 * class from `styled(Skeleton)` can change the colours but not normally the size. The band is the
 * `::after` layer, clipped by the shape and removed when reduced motion is preferred.
 */
import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { usePhrase } from 'lib/phrases/usePhrase';
import { neutral } from 'lib/theme/themed';

interface SkeletonProps {
  width?: string;
  height?: string;
  /** For coloured backgrounds: tinted with the text colour. */
  secondary?: boolean;
  /**
   * Gives a circle if width and height are equal, otherwise an ellipse.
   */
  round?: boolean;
  className?: string;
}

/** Animated placeholder for content that is loading. */
export function Skeleton({ width = '13rem', height = '1rem', ...look }: SkeletonProps) {
  const label = usePhrase('list_loading');
  return <Shape role="img" aria-label={label} style={{ width, height }} {...look} />;
}

const TINT = 'color-mix(in srgb, currentColor 18%, transparent)';

/** Pauses for the first quarter of each cycle. */
const sweep = keyframes`
  0%, 25% { transform: translateX(-100%); }
  100% { transform: translateX(100%); }
`;

/**
 * With `secondary`, band and background are both 18% tints; at the band's centre they add up to 1
 * - 0.82 × 0.82, about 33%, which makes the band stand out.
 */
const Shape = styled.div<SkeletonProps>`
  position: relative;
  overflow: hidden;
  max-width: 100%;
  border-radius: ${({ round }) => (round ? '100%' : '0.375rem')};
  background: ${({ secondary, theme }) => (secondary ? TINT : neutral(200)({ theme }))};

  &::after {
    content: '';
    position: absolute;
    inset: 0;
    background: linear-gradient(
      90deg,
      transparent,
      ${({ secondary, theme }) => (secondary ? TINT : neutral(50)({ theme }))},
      transparent
    );
    animation: ${sweep} 1.2s linear infinite;
  }
  @media (prefers-reduced-motion: reduce) {
    &::after {
      display: none;
    }
  }
`;
