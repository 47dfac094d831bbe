import { dayjs } from 'app/_helpers/dayjs';
import { useResettingState } from 'app/_helpers/hooks/useResettingState';
import { type ControlProps, withWrapper } from '../withWrapper';
import { type DateValue, toDayjs } from './days';
import { TimeField } from './TimeField';
import { atTime, shownTime } from './times';

export interface TimePickerProps {
  value?: DateValue;
  /** Without a value, the field proposes the quarter hour after this. */
  startTime?: DateValue;
  /** Gets the day of `value`, or today, at the chosen time. */
  onChange?: (date: Date) => void;
}

function BareTimePicker({ value, startTime, onChange, ...field }: TimePickerProps & ControlProps) {
  const [time, setTime] = useResettingState(shownTime(value, startTime));
  const change = (next: string) => {
    setTime(next);
    onChange?.(atTime(toDayjs(value) ?? dayjs(), next).toDate());
  };
  return <TimeField {...field} time={time} onTimeChange={change} />;
}

export const TimePicker = withWrapper<TimePickerProps>(BareTimePicker);
