import { faLock, faSpinner } from '@fortawesome/free-solid-svg-icons';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import type { ComponentProps, MouseEvent } from 'react';
import { ControlSlot } from './ControlSlot';
import { switchLook } from './switchLook';

export interface SwitchControlProps extends ComponentProps<'input'> {
  /** Renders in its own square instead of at the right end of its row. */
  relative?: boolean;
  /** Shows a lock and ignores input. */
  locked?: boolean;
  /** Shows a locked switch as off. */
  lockedAndDeselected?: boolean;
  /** Shows a spinner and ignores input while a change is pending. */
  loading?: boolean;
}

const ignore = () => {};
const preventToggle = (event: MouseEvent) => event.preventDefault();

export function SwitchControl({
  relative = false,
  locked = false,
  lockedAndDeselected = false,
  loading = false,
  onChange = ignore,
  onClick,
  ...rest
}: SwitchControlProps) {
  const isBlocked = locked || loading;
  return (
    <ControlSlot relative={relative}>
      {/* The input stays mounted under the badge, so that it keeps focus. */}
      <Switch
        {...rest}
        type="checkbox"
        role="switch"
        aria-disabled={isBlocked || undefined}
        onChange={isBlocked ? ignore : onChange}
        onClick={isBlocked ? preventToggle : onClick}
      />
      {isBlocked && (
        <Badge isOff={lockedAndDeselected}>
          <Glyph icon={locked ? faLock : faSpinner} spin={loading} />
        </Badge>
      )}
    </ControlSlot>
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
    outline: 2px solid var(--accent);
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
  forced-color-adjust: none;
`;
