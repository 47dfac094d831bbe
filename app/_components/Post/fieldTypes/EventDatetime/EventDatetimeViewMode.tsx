/*
 * Shows a saved event for reading: its start, its end if that falls on another day, a line on its
 * recurrence and, once there is a post id, the calendar links. The start and end pass through
 * `localEventTime` and are compared and formatted in that form. The recurrence is described from a
 * second reading of the same start, in the zone of the series, because a rule such as "every
 * Monday" belongs to the day there and not to the reader's day.
 */
import { faCalendarDay } from '@fortawesome/free-solid-svg-icons';
import { localEventTime } from 'app/_helpers/hooks/formatTime';
import { formatDate } from 'app/_helpers/localDate';
import { clockAt } from 'app/_helpers/zoneClock';
import { Translate } from 'app/_translate';
import { useRecurringEventsEnabled } from 'app/vantor/hooks/settings/useRecurringEventsEnabled';
import type { Dayjs } from 'dayjs';
import { Icon } from 'lib/components/Icon';
import { styled, T4, T6 } from 'lib/styling';
import { ErrorBoundary } from 'lib/ui';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import { type EventDatetimeValue, zoneOf } from './EventDatetimeValue';
import { PersonalCalendarAddWidget } from './PersonalCalendarAddWidget';
import { CustomRepeat } from './Repeat/CustomRepeat';
import { DATE_FORMAT, formatLeftTime, formatRightTime } from './timeTexts';

interface EventDatetimeViewModeProps {
  savedValue: EventDatetimeValue;
  /** Undefined for an unpublished event. */
  postId?: number;
}

/** An event's dates, times and recurrence, with "add to calendar" links. */
export function EventDatetimeViewMode({ savedValue, postId }: EventDatetimeViewModeProps) {
  const { allDayChecked, start_datetime, end_datetime, recurring } = savedValue;
  // The hook stands before `&&` so that it runs on each render, whatever the event holds. A value
  // of 'none' passes this test, and `CustomRepeat` then renders nothing.
  const isRepeatShown = useRecurringEventsEnabled() && recurring;
  const start = localEventTime(start_datetime, savedValue);
  // Events may be saved without an end.
  const end = localEventTime(end_datetime ?? start_datetime, savedValue);
  // Without a saved end both dates come from the same second, so this is true and one date is
  // shown.
  const isSameDay = start.isSame(end, 'day');
  // A timed series has its days in its own zone, which is named where it is another day here.
  const zone = zoneOf(savedValue);
  // For example, a start at 23:00 on the 5th in UTC is already the 6th in Berlin: the dates above
  // show the 6th, but the rule has to be described from the 5th.
  const seriesStart = allDayChecked ? start : clockAt(start_datetime, zone);
  // The day of the month is enough to compare, as two zones are never close to a month apart. An
  // all-day event compares a date with itself, so no zone is named for it.
  const isSameDate = seriesStart.date() === start.date();
  const ends = { momentStartDate: start, momentEndDate: end, isSameDay, allDayChecked };
  return (
    <>
      <ViewLabel>
        <Translate id="event_date" />
      </ViewLabel>
      <Dates>
        <Icon icon={faCalendarDay} />
        <Span>
          <Day date={start} time={formatLeftTime(ends)} />
          {!isSameDay && (
            <End>
              <To>
                <Translate id="event_until" />
              </To>
              <Day date={end} time={formatRightTime(ends)} />
            </End>
          )}
        </Span>
      </Dates>
      {isRepeatShown && (
        <ErrorBoundary>
          <CustomRepeat
            recurring={recurring}
            startDatetime={seriesStart}
            timeZone={isSameDate ? undefined : zone}
          />
        </ErrorBoundary>
      )}
      {postId !== undefined && <PersonalCalendarAddWidget postId={postId} />}
    </>
  );
}

/**
 * An empty `time` drops the second line instead of leaving a blank one.
 */
const Day = ({ date, time }: { date: Dayjs; time: string }) => (
  <div>
    <T4 as="div">{formatDate(date, DATE_FORMAT)}</T4>
    {time && <Time>{time}</Time>}
  </div>
);

const Dates = styled.div`
  display: flex;
  align-items: center;
  padding: 0.25rem 0 0.5rem;
`;

const Span = styled.div`
  display: flex;
  flex-wrap: wrap;
  gap: 0 0.5rem;
`;

const End = styled.div`
  display: flex;
  gap: 0.5rem;
`;

const Time = styled(T6.withComponent('div'))`
  color: ${({ theme }) => theme.color.neutral[500]};
`;

const To = styled(T6)`
  line-height: 1.5rem;
  color: ${({ theme }) => theme.color.neutral[500]};
`;
