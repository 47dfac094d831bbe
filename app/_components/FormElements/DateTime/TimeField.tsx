/*
 * Keeps the text of a time input apart from the time that applies, which the parent owns. Typing
 * and choosing from the list both go through `change`, which shows the new text and reports it
 * unless it is empty. When the focus leaves an empty input, the parent's time is shown again. The
 * list is mounted only while open and hangs from the frame around input and button.
 */
import { faClock } from '@fortawesome/free-regular-svg-icons';
import MenuItem from '@mui/material/MenuItem';
import MenuList from '@mui/material/MenuList';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { useTranslate } from 'app/_translate';
import { Glyph } from 'lib/components/Glyph';
import { styled } from 'lib/styling';
import { brandEdge } from 'lib/theme/readableOn';
import { neutral } from 'lib/theme/themed';
import { useRef, useState } from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import { Input } from '../Input/Input';
import type { ControlProps } from '../withWrapper';
import { PickerButton, PickerPopover, StyledFormControl } from './StyledFormControl';
import { timeOptions } from './times';

export interface TimeFieldProps {
  /** "HH:mm", or empty. */
  time: string;
  /** Called only with a complete time. */
  onTimeChange: (time: string) => void;
  /** For a time without a label of its own: the id of its date's. */
  dateLabelId?: string;
}

/**
 * Serves as a ref callback, so it runs when the row is mounted and gets null when it goes. A row
 * 40px high at offset 1600 in a list 352px high gives 1600 - (352 - 40) / 2 = 1444. Browsers turn
 * a negative result, for an early row, into 0.
 */
function scrollToMiddle(row: HTMLElement | null) {
  const list = row?.parentElement;
  if (list) list.scrollTop = row.offsetTop - (list.clientHeight - row.offsetHeight) / 2;
}

/** A time input with a list of the day's quarter hours. */
export function TimeField({
  time,
  onTimeChange,
  dateLabelId,
  ...field
}: TimeFieldProps & ControlProps) {
  // Follows `time` when that changes, but may be empty while `time` still holds the last complete
  // value.
  const [text, setText] = useResettingState(time);
  const [isOpen, setIsOpen] = useState(false);
  const frame = useRef<HTMLDivElement>(null);
  const name = useTranslate({ id: 'time_of_day' });
  const format = useTranslate({ id: 'time_format' });
  const chooseTime = useTranslate({ id: 'time_choose' });

  // A native time input has an empty value as long as any part of it is missing, so an empty
  // string means "incomplete" here and must not reach the parent.
  const change = (next: string) => {
    setText(next);
    if (next) onTimeChange(next);
  };
  // Choosing the row that is already selected reports its time again.
  const pick = (next: string) => {
    setIsOpen(false);
    change(next);
  };

  // Rows are compared with the shown text, so a time between the slots, such as 17:07, selects
  // none and leaves the list unscrolled.
  return (
    <StyledFormControl ref={frame}>
      <Input
        {...field}
        type="time"
        aria-label={field.label ? undefined : name}
        placeholder={format}
        value={text}
        onChange={(event) => change(event.target.value)}
        // An incomplete time isn't reported, so show the one that still applies.
        onBlur={() => !text && setText(time)}
      />
      <PickerButton
        aria-label={chooseTime}
        labelId={useFieldLabel() ?? dateLabelId}
        onClick={() => setIsOpen(true)}
      >
        <Glyph icon={faClock} />
      </PickerButton>
      {isOpen && (
        <PickerPopover label={chooseTime} anchorEl={frame.current} onClose={() => setIsOpen(false)}>
          <Slots autoFocusItem role="listbox" aria-label={name}>
            {timeOptions().map(({ value, label }) => (
              <MenuItem
                key={value}
                ref={value === text ? scrollToMiddle : undefined}
                role="option"
                selected={value === text}
                aria-selected={value === text}
                onClick={() => pick(value)}
              >
                {label}
              </MenuItem>
            ))}
          </Slots>
        </PickerPopover>
      )}
    </StyledFormControl>
  );
}

/**
 * The list itself must be what scrolls, since `scrollToMiddle` sets `scrollTop` on the row's
 * parent. The third `&` lets the selected row keep its colours under the pointer.
 */
const Slots = styled(MenuList)`
  width: 9rem;
  max-height: min(22rem, 100dvh - 3rem);
  padding: 0;
  overflow-y: auto;

  && li {
    min-height: 2.5rem;
    font: 600 0.875rem ${({ theme }) => theme.font.family};
  }
  && li:is(:hover, .Mui-focusVisible) {
    background: ${neutral(100)};
  }
  &&& li[aria-selected='true'] {
    background: ${({ theme }) => theme.color.primary};
    color: ${({ theme }) => theme.color.primaryText};
    box-shadow: ${brandEdge};
  }
`;
