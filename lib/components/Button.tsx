/*
 * Renders a button whose look is computed from its props and the theme. Button takes out the props
 * that only shape its content and passes the rest on to Box, so the look flags reach the style
 * functions along with the native attributes. Emotion calls layout and colors with those props
 * whenever Box renders; colors gets its palette from buttonColors. Ring is an overlay that Box
 * makes visible on focus, and Busy wraps the content while loading.
 */
import { css, type Theme } from '@emotion/react';
import styled from '@emotion/styled';
import { faSpinner } from '@fortawesome/free-solid-svg-icons';
import type { StyledIcon } from 'lib/icons/iconStyle';
import { neutral, themeOf } from 'lib/theme/themed';
import type { ComponentProps, ReactNode } from 'react';
import { type ButtonLook, buttonColors } from './buttonColors';
import { Glyph } from './Glyph';
import { Icon } from './Icon';

interface Appearance extends ButtonLook {
  /** Always shows the pressed colours. */
  active?: boolean;
  center?: boolean;
  withBorder?: boolean;
  /** Adds a bottom margin. */
  padded?: boolean;
  textUpperCase?: boolean;
  rightIcon?: StyledIcon | null;
}

interface ButtonProps extends Appearance, ComponentProps<'button'> {
  width?: string;
  /** The label, unless there are children. */
  text?: ReactNode;
  /** Shows a spinner; clicks still go through. */
  loading?: boolean;
  leftIcon?: StyledIcon | null;
  leftIconComponent?: ReactNode;
  rightIconComponent?: ReactNode;
}

/** The standard button. Inside a form and without `onClick`, it submits the form. */
export function Button({
  width = '100%',
  text,
  children,
  loading,
  leftIcon,
  leftIconComponent,
  rightIconComponent,
  className,
  ...rest
}: ButtonProps) {
  // These are read from rest, not taken out of it, because Box needs them too. className is taken
  // out above, or the spread would overwrite the joined classes.
  const { secondary, tertiary, active, quaternary, rightIcon, onClick } = rest;
  // Each flag that is set also becomes a class name: className "wide" with secondary and active
  // gives "wide secondary active".
  const flags = Object.entries({ secondary, tertiary, active, quaternary });
  const classes = [className, ...flags.map(([name, isSet]) => isSet && name)];
  // Any falsy children, such as an empty string or 0, give way to text.
  const content = children || <span>{text}</span>;
  return (
    <Box
      type={onClick ? 'button' : 'submit'}
      className={classes.filter(Boolean).join(' ')}
      boxWidth={width}
      aria-busy={loading}
      {...rest}
    >
      <Ring className="outline" />
      {leftIcon && <Icon icon={leftIcon} />}
      {leftIconComponent && <Icon iconComponent={leftIconComponent} />}
      {loading ? (
        <Busy>
          {content}
          <Glyph icon={faSpinner} spin />
        </Busy>
      ) : (
        content
      )}
      {rightIcon && <Icon icon={rightIcon} />}
      {rightIconComponent && <Icon iconComponent={rightIconComponent} />}
    </Box>
  );
}

interface BoxProps extends Appearance {
  /**
   * Not called width, which Emotion would forward to the element as an HTML attribute.
   */
  boxWidth: string;
}

/**
 * The side padding depends on the exact string "100%": at that width with a rightIcon it is 0 on
 * the right and 0.5rem on the left.
 */
function layout({ boxWidth, center, padded, rightIcon }: BoxProps) {
  return css`
    justify-content: ${center ? 'center' : 'space-between'};
    margin: 0 0 ${padded ? '0.5rem' : 0};
    padding: 0 ${rightIcon ? 0 : '0.5rem'} 0 ${boxWidth === '100%' ? '0.5rem' : 0};
    width: ${boxWidth};
    text-align: ${center ? 'center' : 'start'};
  `;
}

/**
 * With active set, hovering keeps the pressed background too.
 */
function colors({ theme, active, ...look }: BoxProps & { theme: Theme }) {
  const { background, text, hover, pressed, shadow } = buttonColors(themeOf({ theme }), look);
  return css`
    background: ${active ? pressed : background};
    color: ${text};
    box-shadow: ${shadow};
    &:hover:enabled {
      background: ${active ? pressed : hover};
    }
    &:active:enabled {
      background: ${pressed};
    }
  `;
}

const Box = styled.button<BoxProps>`
  position: relative;
  display: flex;
  align-items: center;
  box-sizing: border-box;
  height: 2.5rem;
  border: ${(props) => (props.withBorder ? `0.125rem solid ${neutral(200)(props)}` : 0)};
  border-radius: 6px;
  font-family: ${(props) => themeOf(props).font.family};
  font-style: ${(props) => themeOf(props).font.style};
  font-weight: bold;
  font-size: 0.875rem;
  line-height: 1rem;
  text-transform: ${({ textUpperCase }) => (textUpperCase ? 'uppercase' : 'none')};
  cursor: pointer;
  user-select: none;
  ${layout}
  ${colors}
  &:disabled,
  &[aria-disabled='true'] {
    opacity: 0.7;
    cursor: default;
  }
  &:focus {
    outline: none;
  }
  &:focus > .outline {
    border-color: var(--accent);
  }
`;

/**
 * Transparent until Box is focused; that rule finds it by the class "outline" as a direct child.
 * It reaches 4px beyond the button, so it must ignore the pointer.
 */
const Ring = styled.span`
  position: absolute;
  inset: -4px;
  z-index: 1;
  border: 2px solid transparent;
  border-radius: 8px;
  pointer-events: none;
`;

const Busy = styled.span`
  display: flex;
  align-items: center;
  gap: 0.5rem;
`;
