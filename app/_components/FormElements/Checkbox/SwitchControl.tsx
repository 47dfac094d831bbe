import { faLock, faSpinner } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { ComponentProps, MouseEvent } from 'react';
import { ControlPlace } from './ControlPlace';
import { switchLook } from './switchLook';

export interface SwitchControlProps extends ComponentProps<'input'> {
  /** Stands in a square of its own instead of at the right end of its row. */
  relative?: boolean;
  /** Nobody may change it. */
  locked?: boolean;
  /** Shows a locked switch as off. */
  lockedAndDeselected?: boolean;
  /** Nobody may change it until the last change is through. */
  loading?: boolean;
}

const ignore = () => {};
const hold = (event: MouseEvent) => event.preventDefault();

export function SwitchControl({
  relative = false,
  locked = false,
  lockedAndDeselected = false,
  loading = false,
  onChange = ignore,
  onClick,
  ...rest
}: SwitchControlProps) {
  const isHeld = locked || loading;
  return (
    <ControlPlace relative={relative}>
      {/* A held switch stays in place under its badge, so that it keeps the focus. */}
      <Switch
        {...rest}
        type="checkbox"
        role="switch"
        aria-disabled={isHeld || undefined}
        onChange={isHeld ? ignore : onChange}
        onClick={isHeld ? hold : onClick}
      />
      {isHeld && (
        <Badge isOff={lockedAndDeselected}>
          <Glyph icon={locked ? faLock : faSpinner} spin={loading} />
        </Badge>
      )}
    </ControlPlace>
  );
}

const Switch = styled.input`
  ${switchLook}
  grid-area: 1 / 1;
  cursor: pointer;
  &:disabled {
    cursor: default;
  }
  &:focus-visible {
    outline: 2px solid ${({ theme }) => theme.color.primary};
    outline-offset: 2px;
  }
`;

const Badge = styled('span', { shouldForwardProp: (name) => name !== 'isOff' })<{
  isOff: boolean;
}>`
  position: relative;
  grid-area: 1 / 1;
  display: grid;
  place-items: center;
  width: 1.5rem;
  height: 1.25rem;
  border-radius: 0.375rem;
  box-shadow: ${({ theme }) => theme.shadow.inner};
  background: ${({ theme, isOff }) => (isOff ? theme.color.neutral[200] : theme.color.primary)};
  color: ${({ theme, isOff }) => (isOff ? theme.color.neutral[600] : theme.color.primaryText)};
  font-size: 0.75rem;
  pointer-events: none;
`;
