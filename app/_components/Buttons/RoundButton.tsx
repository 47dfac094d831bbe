/*
 * Draws a small circular icon button with an optional badge. The glyph is sized in em against the
 * circle's font size of 1rem, so `transform` scales the glyph alone and the circle keeps its 2rem.
 * Native button props pass through to the element.
 */
import { Glyph } from 'lib/components/Glyph';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { styled } from 'lib/styling';
import type { ComponentProps, ReactNode } from 'react';

interface RoundButtonProps extends ComponentProps<'button'> {
  icon: StyledIcon;
  /** "shrink-3" takes three sixteenths off the icon's size. */
  transform?: string;
  active?: boolean;
  /** Shown in a badge at the button's corner, typically a count. */
  subText?: ReactNode;
  /** The button's accessible name. */
  title?: string;
}

/**
 * Whole steps only: 'shrink-2.5' or 'grow-2' doesn't match, which leaves the icon at full size.
 */
const SHRINK = /^shrink-(\d+)$/;

/**
 * For 'shrink-3' the captured "3" gives 1 - 3/16 = 0.8125, so the glyph is drawn at 0.8125em.
 */
function scaleOf(transform = '') {
  const steps = SHRINK.exec(transform)?.[1];
  return steps ? 1 - Number(steps) / 16 : 1;
}

export function RoundButton({
  icon,
  transform,
  active = false,
  subText = '',
  title,
  className = '',
  ...rest
}: RoundButtonProps) {
  // `rest` follows the label and the class, so a caller's own `aria-label` wins over `title`. A
  // count of 0 still gets a badge; an empty string, null or undefined leaves it out.
  return (
    <Circle
      type="button"
      aria-label={title}
      className={active ? `${className} active` : className}
      {...rest}
    >
      <Glyph icon={icon} style={{ fontSize: `${scaleOf(transform)}em` }} />
      {subText !== '' && subText != null && <Badge>{subText}</Badge>}
    </Circle>
  );
}

const Circle = styled.button`
  position: relative;
  display: flex;
  align-items: center;
  justify-content: center;
  flex: none;
  box-sizing: border-box;
  margin: 0 0.2rem;
  padding: 0;
  width: 2rem;
  height: 2rem;
  border: 1px solid currentColor;
  border-radius: 50%;
  background: none;
  color: inherit;
  font-family: inherit;
  font-size: 1rem;
  cursor: pointer;

  &.active {
    border-color: #096;
    background: #096;
    color: #ffffff;
  }
`;

/**
 * Positioned against the circle, which is `position: relative` for this. The minimum width keeps a
 * single digit round, and longer counts widen the badge into a pill.
 */
const Badge = styled.span`
  position: absolute;
  right: -0.4rem;
  bottom: -0.4rem;
  display: flex;
  align-items: center;
  justify-content: center;
  box-sizing: border-box;
  padding: 0 0.2rem;
  min-width: 1rem;
  height: 1rem;
  border-radius: 0.5rem;
  background: #767676;
  color: #ffffff;
  font-size: 0.7rem;
`;
