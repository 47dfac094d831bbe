import type { PopoverProps } from '@mui/material/Popover';
import { Popover } from 'app/_components/Popover';
import { stackingLevels, styled } from 'lib/styling';
import { errorTextColor } from 'lib/theme/readableOn';
import { neutral, white } from 'lib/theme/themed';
import { type ComponentProps, useId } from 'react';

/** The frame of a date or time field: an `Input` with a `PickerButton` over its right end. */
export const StyledFormControl = styled.div`
  position: relative;
  display: flex;
  max-height: 2.5rem;

  && input {
    margin-right: 2.5rem;
  }
  && input::-webkit-calendar-picker-indicator {
    display: none;
  }
  /*
   * Safari shows an example in an empty field, in a shade that it derives from the field's own
   * background. Without one, the example looks like a time that was entered.
   */
  && input[type='time'] {
    background: color-mix(in srgb, ${white} 1%, transparent);
  }
  .MuiOutlinedInput-root.Mui-error:not(.Mui-focused) {
    box-shadow: 0 0 0 2px ${errorTextColor};
  }
`;

interface PickerButtonProps extends ComponentProps<'button'> {
  /** Says what it does. Its name goes on with the field's label, since there may be several in a row. */
  'aria-label': string;
  labelId?: string;
}

/** Opens the calendar or the list of times. */
export function PickerButton({ labelId, ...button }: PickerButtonProps) {
  const id = useId();
  return (
    <Opener
      id={id}
      type="button"
      aria-haspopup="dialog"
      aria-labelledby={labelId && `${id} ${labelId}`}
      {...button}
    />
  );
}

const Opener = styled.button`
  position: absolute;
  inset: 0 0 0 auto;
  width: 3rem;
  padding: 0;
  border: 0;
  border-radius: 0.375rem;
  background: none;
  color: ${neutral(500)};
  font-size: 1rem;
  cursor: pointer;

  &:hover:enabled {
    background: ${neutral(200)};
  }
  &:focus-visible {
    outline: 2px solid var(--accent);
  }
  &:disabled {
    opacity: 0.5;
    cursor: default;
  }
`;

interface PickerPopoverProps extends Pick<PopoverProps, 'anchorEl' | 'children'> {
  label: string;
  onClose: () => void;
}

/** Opens below the frame's right end, where the button is. Mount it only while it is open. */
export const PickerPopover = ({ label, ...popover }: PickerPopoverProps) => (
  <Sheet
    open
    anchorOrigin={{ vertical: 'bottom', horizontal: 'right' }}
    transformOrigin={{ vertical: -4, horizontal: 'right' }}
    transitionDuration={{ enter: 350, exit: 0 }}
    slotProps={{ paper: { role: 'dialog', 'aria-label': label } }}
    {...popover}
  />
);

const Sheet = styled(Popover)`
  z-index: ${stackingLevels.menu};

  .MuiPopover-paper {
    border: 1px solid ${neutral(200)};
    border-radius: 0.375rem;
    background: ${white};
    color: ${neutral(600)};
    box-shadow: ${({ theme }) => theme.shadow.big};
  }
`;
