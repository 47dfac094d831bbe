import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { DateTimePicker } from 'app/_components/FormElements/DateTime/DateTimePicker';
import { dayjs } from 'app/_helpers/dayjs';
import { useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { clockAt } from 'app/_helpers/zoneClock';
import { Translate } from 'app/_translate';
import { useRecurringEventsEnabled } from 'app/vantor/hooks/settings/useRecurringEventsEnabled';
import { styled } from 'lib/styling';
import { useRef, useState } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
import { EventEditMode, PostMode } from '../../PostContext/types';
import { useLiveState } from '../../PostContext/useLiveState';
import { EventCancellationsLockoutSection } from './EventCancellationsLockoutSection';
import type { EventDatetimeValue } from './EventDatetimeValue';
import {
  type EditedEvent,
  getInitialState,
  moveEvent,
  setEnd,
  setStart,
  switchAllDay,
} from './eventValue';
import { Reminders } from './Reminders/Reminders';
import { Repeat } from './Repeat/Repeat';
import { carryLastDay } from './Repeat/series';

interface EventDatetimeAddEditModeProps {
  /** Read once, on mount. */
  savedValue: EventDatetimeValue | null;
  /** Gets the whole value after each change, and null once the date has been emptied. */
  onChange: (value: EventDatetimeValue | null) => void;
  /** The date that a new event starts with is sent too. An optional one starts without any. */
  required?: boolean;
  showReminders: boolean;
  mode: PostMode;
}

/** Edits an event's dates, recurrence, reminders and cut-offs. */
export default function EventDatetimeAddEditMode({
  savedValue,
  onChange,
  required = false,
  showReminders,
  mode,
}: EventDatetimeAddEditModeProps) {
  const [event, setEvent, live] = useLiveState(() => getInitialState({ savedValue }));
  const beforeAllDay = useRef<EditedEvent>(undefined);
  const withChosenRule = useRef(event);
  const isReported = useRef(savedValue !== null);
  const [isDated, setDated] = useState(savedValue !== null);
  const hasDate = required || isDated;
  const { recurringEvent, eventEditMode } = usePostContextState();
  const isOneOfSeries = recurringEvent.isRecurring && eventEditMode === EventEditMode.only_one;

  // Builds on the latest value, because the repeat dialog writes twice between two renders.
  const update = (change: (latest: EditedEvent) => EditedEvent, isChosen = hasDate) => {
    const next = change(live.current);
    setEvent(next);
    if (!isChosen) return;
    setDated(true);
    onChange(next);
    isReported.current = true;
  };
  const clear = () => {
    setDated(false);
    onChange(null);
    isReported.current = false;
  };
  useFinishOnSave(() => {
    if (required && !isReported.current) update((shown) => shown);
    return true;
  });
  const merge = (changes: Partial<EditedEvent>) => update((latest) => ({ ...latest, ...changes }));
  const changeRule = (recurring: EditedEvent['recurring']) => {
    merge({ recurring });
    withChosenRule.current = live.current;
  };
  const changeStart = (change: (latest: EditedEvent) => EditedEvent) =>
    update((latest) => {
      const moved = change(latest);
      return isOneOfSeries ? moved : carryLastDay(moved, withChosenRule.current);
    }, true);
  const changeAllDay = (checked: boolean) => {
    if (checked) beforeAllDay.current = event;
    update((latest) => switchAllDay(latest, checked, beforeAllDay.current));
  };

  const { allDayChecked = false, creator_timezone: timezone } = event;
  const needsEnd = required && allDayChecked;
  const start = dayjs.unix(event.start_datetime);
  const end = event.end_datetime ? dayjs.unix(event.end_datetime) : null;
  const startClock = clockAt(start.unix(), timezone);
  const isOneDay = end && clockAt(end.unix(), timezone).isSame(startClock, 'day');
  const canRepeat = useRecurringEventsEnabled() && (mode !== PostMode.edit || isOneDay);

  return (
    <Editor>
      <Checkbox
        padded
        inlineLabel
        label={<Translate id="all_day_event" />}
        checked={allDayChecked}
        onChange={({ target }) => changeAllDay(target.checked)}
      />
      <Dates>
        <div>
          <DateTimePicker
            required={required}
            padded
            label={<Translate id="event_date_in_zone" extraProps={{ zone: timezone }} />}
            timeZone={timezone}
            defaultValue={hasDate ? start.toDate() : undefined}
            disableBefore={new Date()}
            showTime={!allDayChecked}
            onChange={(time) => changeStart((latest) => setStart(latest, time))}
            onClear={required || recurringEvent.isRecurring ? undefined : clear}
          />
        </div>
        {hasDate && (
          <div>
            <DateTimePicker
              key={event.start_datetime}
              required={needsEnd}
              padded
              label={<Translate id="event_until" />}
              timeZone={timezone}
              defaultValue={end?.toDate()}
              disableBefore={start.toDate()}
              startTime={start.toDate()}
              showTime={!allDayChecked}
              onChange={(time) => update((latest) => setEnd(latest, time))}
              onClear={needsEnd ? undefined : () => merge({ end_datetime: null })}
            />
          </div>
        )}
      </Dates>
      {hasDate && canRepeat && (
        <Repeat
          startDatetime={startClock}
          timeZone={timezone}
          recurring={event.recurring}
          onChange={changeRule}
          onStartDateTimeChange={(seconds) => changeStart((latest) => moveEvent(latest, seconds))}
        />
      )}
      {hasDate && showReminders && (
        <>
          <Reminders
            defaultModel={event.reminders}
            onModelChange={(reminders) => merge({ reminders })}
          />
          <EventCancellationsLockoutSection
            lockouts={event}
            timezone={timezone}
            eventStartDate={start}
            onChange={merge}
          />
        </>
      )}
    </Editor>
  );
}

const Editor = styled.div`
  margin: 0.5rem 0;
`;

const Dates = styled.div`
  display: grid;
  grid-template-columns: repeat(auto-fit, minmax(min(16rem, 100%), 1fr));
  column-gap: 0.75rem;
`;
