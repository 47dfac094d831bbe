import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';

export type { IconDefinition };

interface GlyphProps {
  icon: IconDefinition;
  color?: string;
  spin?: boolean;
  className?: string;
}

/** One icon's outline, as high as the text around it. */
export function Glyph({ icon, color = 'currentColor', spin, className }: GlyphProps) {
  const [width, height, , , path] = icon.icon;
  const Drawing = spin ? Spinning : Still;
  return (
    <Drawing aria-hidden focusable="false" viewBox={`0 0 ${width} ${height}`} className={className}>
      {[path].flat().map((outline) => (
        <path key={outline} d={outline} fill={color} />
      ))}
    </Drawing>
  );
}

const turn = keyframes`to { transform: rotate(360deg); }`;

const Still = styled.svg`
  display: inline-block;
  height: 1em;
  overflow: visible;
  vertical-align: -0.125em;
`;

const Spinning = styled(Still)`
  animation: ${turn} 2s linear infinite;
`;
