import { dayjs } from 'app/_helpers/dayjs';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { clockAt, timeAt } from 'app/_helpers/zoneClock';
import { useId, useRef } from 'react';
import { type FormControlWrapperProps, withWrapper } from '../withWrapper';
import { DatePicker } from './DatePicker';
import { type DateValue, type DayBounds, isAllowedDay, toDayjs } from './days';
import { TimeField, type TimeFieldProps } from './TimeField';
import { nextSlot, shownTime } from './times';

const DAY = 'YYYY-MM-DD';
const MIDNIGHT = '00:00';

interface DateTimePickerProps
  extends DayBounds,
    Pick<FormControlWrapperProps, 'label' | 'required' | 'padded' | 'grow'> {
  /** A change of it replaces the current value. */
  defaultValue?: DateValue;
  /** Gets Unix seconds. With `showTime`, that is always the day shown at the time shown. */
  onChange?: (seconds: number) => void;
  /** Called when the date is emptied, which takes the time with it. Without it, the date returns. */
  onClear?: () => void;
  showTime?: boolean;
  /** Whose days and hours are shown and taken; by default the device's. */
  timeZone?: string;
  /** Without a value, a chosen day gets the quarter hour after this, and a chosen time its day. */
  startTime?: DateValue;
}

const WrappedTimeField = withWrapper<TimeFieldProps>(TimeField);

/** A date field and, optionally, a time field that share one value. */
export function DateTimePicker({
  defaultValue,
  onChange,
  onClear,
  showTime,
  startTime,
  timeZone = dayjs.tz.guess(),
  label,
  required,
  padded,
  grow,
  disableBefore,
  disableAfter,
}: DateTimePickerProps) {
  const clockOf = (moment: DateValue) => {
    const found = toDayjs(moment);
    return found && clockAt(found.unix(), timeZone);
  };
  const dayOf = (moment: DateValue) => clockOf(moment)?.format(DAY);
  const bounds = { disableBefore: dayOf(disableBefore), disableAfter: dayOf(disableAfter) };
  const [value, setValue] = useResettingState(toDayjs(defaultValue)?.valueOf() ?? null);
  const [time, setTime] = useResettingState(shownTime(clockOf(value), null));
  const labelId = useId();
  const dateInput = useRef<HTMLInputElement>(null);
  /** Who empties the date to type another one keeps the time. */
  const clearedTime = useRef('');

  const report = (day: string, timeOfDay: string) => {
    const moment = dayjs.unix(timeAt(dayjs.utc(`${day}T${timeOfDay}`), timeZone));
    setValue(moment.valueOf());
    onChange?.(moment.unix());
  };
  const startClock = clockOf(startTime) ?? clockAt(dayjs().unix(), timeZone);
  const changeDay = (date: Date) => {
    const timeOfDay = time || clearedTime.current || nextSlot(startClock);
    report(dayjs(date).format(DAY), showTime ? timeOfDay : MIDNIGHT);
  };
  const clear = () => {
    clearedTime.current = time;
    setValue(null);
    onClear?.();
  };
  const changeTime = (next: string) => {
    setTime(next);
    // A mistyped day is to be corrected, not replaced.
    if (value === null && dateInput.current?.value) return;
    // Without any day the time applies to today, or waits for a day if today isn't allowed.
    const day = (clockOf(value) ?? startClock).format(DAY);
    if (value !== null || isAllowedDay(dayjs(day), bounds)) report(day, next);
  };

  return (
    <>
      <DatePicker
        {...bounds}
        padded
        inputRef={dateInput}
        label={label && <span id={labelId}>{label}</span>}
        required={required}
        value={dayOf(value)}
        onChange={changeDay}
        onClear={onClear && clear}
      />
      {showTime && (
        <WrappedTimeField
          grow={grow}
          padded={padded}
          dateLabelId={label ? labelId : undefined}
          time={time}
          onTimeChange={changeTime}
        />
      )}
    </>
  );
}
