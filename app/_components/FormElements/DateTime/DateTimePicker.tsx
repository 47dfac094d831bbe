import { dayjs } from 'app/_helpers/dayjs';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import type { Dayjs } from 'dayjs';
import { useId, useRef } from 'react';
import { type FormControlWrapperProps, withWrapper } from '../withWrapper';
import { DatePicker } from './DatePicker';
import { type DateValue, type DayBounds, isAllowedDay, toDayjs } from './days';
import { TimeField, type TimeFieldProps } from './TimeField';
import { atTime, nextSlot, shownTime } from './times';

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
  label,
  required,
  padded,
  grow,
  ...bounds
}: DateTimePickerProps) {
  const [value, setValue] = useResettingState(toDayjs(defaultValue)?.valueOf() ?? null);
  const [time, setTime] = useResettingState(shownTime(value, null));
  const labelId = useId();
  /** Who empties the date to type another one keeps the time. */
  const clearedTime = useRef('');

  const report = (date: Dayjs) => {
    setValue(date.valueOf());
    onChange?.(date.unix());
  };
  const changeDay = (date: Date) => {
    const timeOfDay = time || clearedTime.current || nextSlot(toDayjs(startTime) ?? dayjs());
    report(showTime ? atTime(dayjs(date), timeOfDay) : dayjs(date));
  };
  const clear = () => {
    clearedTime.current = time;
    setValue(null);
    onClear?.();
  };
  const changeTime = (next: string) => {
    setTime(next);
    // Without any day the time applies to today, or waits for a day if today isn't allowed.
    const day = toDayjs(value) ?? toDayjs(startTime) ?? dayjs();
    if (value !== null || isAllowedDay(day, bounds)) report(atTime(day, next));
  };

  return (
    <>
      <DatePicker
        {...bounds}
        padded
        label={label && <span id={labelId}>{label}</span>}
        required={required}
        value={value}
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
