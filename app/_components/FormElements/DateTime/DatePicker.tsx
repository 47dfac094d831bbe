import { faCalendarDay } from '@fortawesome/free-solid-svg-icons';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { useTranslate } from 'app/_translate';
import type { Dayjs } from 'dayjs';
import { Glyph } from 'lib/components/Glyph';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useFieldLabel } from '../FieldLabelContext';
import { Input } from '../Input/Input';
import { useInputProblem } from '../useInputProblem';
import { type ControlProps, withWrapper } from '../withWrapper';
import { Calendar } from './Calendar';
import { type DateValue, type DayBounds, dayFormat, parseTypedDay, toDayjs } from './days';
import { PickerButton, PickerPopover, StyledFormControl } from './StyledFormControl';
import { atTime } from './times';

export interface DatePickerProps extends DayBounds {
  value?: DateValue;
  /** Called only with a valid date within the bounds. */
  onChange?: (date: Date, typedText?: string) => void;
  /** Called when the field is emptied. Without it, the date returns when the focus leaves. */
  onClear?: () => void;
  /** The display and typing format, in dayjs tokens. */
  format?: string;
  /** The calendar offers months instead of days. */
  monthsOnly?: boolean;
  disabled?: boolean;
  /** Names a field that has no label. */
  'aria-label'?: string;
  inputRef?: RefObject<HTMLInputElement | null>;
}

/** A date field with a calendar, without the label and error line of `DatePicker`. */
export function BareDatePicker({
  value,
  onChange,
  onClear,
  onError,
  disableBefore,
  disableAfter,
  format = dayFormat(),
  monthsOnly,
  fullWidth = true,
  inputRef,
  ...field
}: DatePickerProps & ControlProps) {
  const bounds = { disableBefore, disableAfter };
  const [shownMs, setShownMs] = useResettingState(toDayjs(value)?.valueOf() ?? null);
  const shown = toDayjs(shownMs);
  const shownText = shown?.format(format) ?? '';
  const [text, setText] = useResettingState(shownText);
  const [isOpen, setIsOpen] = useState(false);
  const frame = useRef<HTMLDivElement>(null);
  const ownRef = useRef<HTMLInputElement>(null);
  const input = inputRef ?? ownRef;
  const chooseDate = useTranslate({ id: 'date_choose' });

  // A stored date may lie outside the bounds; only what is typed gets checked.
  const { problem, day: typedDay } = parseTypedDay(text === shownText ? '' : text, format, bounds);
  const letters = useTranslate({ id: 'date_letters' });
  const shownFormat = format.replace(/[DMY]/g, (token) => letters['DMY'.indexOf(token)] ?? token);
  const explanation = useTranslate({
    id: problem?.id ?? 'date_invalid',
    extraProps: { detail: problem?.detail ?? shownFormat },
  });
  const { leave, isWrong } = useInputProblem(problem ? explanation : '', input, onError);

  const take = (date: Dayjs, typedText?: string) => {
    setShownMs(date.valueOf());
    onChange?.(date.toDate(), typedText);
  };
  const type = (typedText: string) => {
    setText(typedText);
    if (onClear && !typedText.trim()) {
      setShownMs(null);
      onClear();
    }
    const { day } = parseTypedDay(typedText, format, bounds);
    if (day) take(shown ? atTime(day, shown.format('HH:mm:ss')) : day, typedText);
  };
  // A refused day becomes valid when the bounds move, and must then be reported like any other.
  const isUnreported = typedDay !== undefined && !typedDay.isSame(shown, 'day');
  const retype = useEffectEvent(() => type(text));
  useEffect(() => {
    if (isUnreported) retype();
  }, [isUnreported]);
  const pick = (date: Dayjs) => {
    setIsOpen(false);
    setText(date.format(format));
    take(date);
  };

  return (
    <StyledFormControl ref={frame}>
      <Input
        {...field}
        fullWidth={fullWidth}
        inputRef={input}
        value={text}
        placeholder={shownFormat}
        error={isWrong}
        onChange={(event) => type(event.target.value)}
        onBlur={() => {
          leave();
          // Without `onClear`, emptying doesn't clear the value, so show it again.
          if (!text.trim()) setText(shownText);
        }}
      />
      <PickerButton
        aria-label={chooseDate}
        labelId={useFieldLabel()}
        disabled={field.disabled}
        onClick={() => setIsOpen(true)}
      >
        <Glyph icon={faCalendarDay} />
      </PickerButton>
      {isOpen && (
        <PickerPopover label={chooseDate} anchorEl={frame.current} onClose={() => setIsOpen(false)}>
          <Calendar value={shown} bounds={bounds} monthsOnly={monthsOnly} onPick={pick} />
        </PickerPopover>
      )}
    </StyledFormControl>
  );
}

export const DatePicker = withWrapper<DatePickerProps>(BareDatePicker);
