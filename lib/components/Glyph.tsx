/*
 * Draws an icon as an SVG that scales with the font size: the height is 1em and the width follows
 * from the `viewBox`. `IconLayers` fills in the shapes, while `className` and `style` pass through
 * to the SVG element. The SVG is hidden from screen readers, so whoever uses it must supply any
 * label.
 */
import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import type { IconDefinition } from '@fortawesome/free-solid-svg-icons';
import { IconLayers } from 'lib/icons/IconLayers';
import type { StyledIcon } from 'lib/icons/iconStyle';
import type { CSSProperties } from 'react';

export type { IconDefinition };

interface GlyphProps {
  icon: StyledIcon;
  color?: string;
  /** Colour of the second layer of a two-tone icon. */
  secondaryColor?: string;
  spin?: boolean;
  className?: string;
  style?: CSSProperties;
}

/** An inline SVG icon, as tall as the surrounding text. */
export function Glyph({ icon, color, secondaryColor, spin, ...look }: GlyphProps) {
  const [width, height] = icon.icon;
  // Changing `spin` swaps the component, so React builds a new SVG element.
  const Svg = spin ? Spinning : Still;
  return (
    <Svg aria-hidden focusable="false" viewBox={`0 0 ${width} ${height}`} {...look}>
      <IconLayers icon={icon} color={color} secondaryColor={secondaryColor} />
    </Svg>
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
