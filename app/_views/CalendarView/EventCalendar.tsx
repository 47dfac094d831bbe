/*
 * Turns the app's events into FullCalendar's format and renders one or two FullCalendar instances
 * for a view: the week has a strip of days above a list, the others a single calendar. Page and
 * view come from the parent, with FullCalendar's own toolbar switched off. Clicks and drags are
 * translated back into post ids and inclusive time ranges before they reach the callbacks.
 */
import FullCalendar, {
  type CalendarOptions,
  type DayCellInfo,
  type DayHeaderInfo,
  type EventInput,
} from '@fullcalendar/react';
import dayGridPlugin from '@fullcalendar/react/daygrid';
import interactionPlugin from '@fullcalendar/react/interaction';
import listPlugin from '@fullcalendar/react/list';
import classicTheme from '@fullcalendar/react/themes/classic';
import '@fullcalendar/react/skeleton.css';
import '@fullcalendar/react/themes/classic/theme.css';
import { dayjs } from 'app/_helpers/dayjs';
import { pageLanguage } from 'app/_helpers/localDate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { CalendarEvent } from 'app/vantor/hooks/search/calendarEvents';
import type { Dayjs } from 'dayjs';
import { decodeHTML } from 'lib/decodeHTML';
import { styled } from 'lib/styling';
import { pickContrasting, TEXT_CONTRAST } from 'lib/theme/contrast';
import { useMemo } from 'react';
import { CalendarPalette } from './CalendarPalette';
import { type CalendarViewType, countEventsOn } from './calendarPages';
import { DayHeading } from './DayHeading';
import type { DraggedRange } from './newEventTime';

/**
 * The grid and list plugins supply the views named in `initialView`; the interaction plugin makes
 * days selectable by dragging.
 */
const plugins = [dayGridPlugin, listPlugin, interactionPlugin, classicTheme];

/**
 * Block display gives timed events a filled bar as well. Events that don't fit a cell go behind
 * the "more" link, and the month takes only as many rows as it has weeks.
 */
const monthOptions: CalendarOptions = {
  initialView: 'dayGridMonth',
  eventDisplay: 'block',
  displayEventTime: false,
  dayMaxEvents: true,
  fixedWeekCount: false,
  // The neighbouring months' events aren't loaded, so their days would look free.
  showNonCurrentDates: false,
};
/**
 * This height wins over the general one, because a calendar's own options are spread last.
 */
const weekStripOptions: CalendarOptions = {
  initialView: 'dayGridWeek',
  dayHeaderFormat: { weekday: 'short' },
  eventDisplay: 'block',
  displayEventTime: false,
  dayMaxEvents: true,
  height: '9rem',
};

/**
 * These class names are the hooks for the list rules in `Stack`.
 */
const listOptions: CalendarOptions = {
  listItemEventTimeClass: 'calendar-list-time',
  listItemEventTitleClass: 'calendar-list-title',
};

/** The calendars that make up each view, from top to bottom. */
const calendarViewMap: Record<CalendarViewType, CalendarOptions[]> = {
  month: [monthOptions],
  week: [weekStripOptions, { ...listOptions, initialView: 'listWeek', height: '55vh' }],
  day: [{ ...listOptions, initialView: 'listDay' }],
  list: [{ ...listOptions, initialView: 'listMonth' }],
};

/**
 * An all-day event that ends at 23:59:59.999 gets the next midnight, so its last day is kept. One
 * from 14:00 to 14:00 ends a millisecond later and so has a length of its own. The id becomes text
 * here and a number again on a click.
 */
const toEventInput = ({ id, text, allDay, start, end, color }: CalendarEvent): EventInput => ({
  id: String(id),
  title: decodeHTML(text),
  allDay,
  start,
  // FullCalendar's ends are exclusive, and it gives an event without a length one hour.
  end: allDay || end <= start ? dayjs(end).add(1, 'millisecond').toDate() : end,
  color,
  contrastColor: pickContrasting(['#ffffff', '#000000'], color, TEXT_CONTRAST),
});

interface EventCalendarProps {
  view: CalendarViewType;
  /** Any day of the page to show. Its locale decides on which day the week starts. */
  date: Dayjs;
  /**
   * Already filtered by room, so the counts in the day headings leave out rooms that are switched
   * off.
   */
  events: readonly CalendarEvent[];
  /** Whether a page without events is really empty, rather than loading or failed. */
  isComplete: boolean;
  onEventClick: (postId: number) => void;
  /**
   * The range includes its end, unlike FullCalendar's own selection.
   */
  onDrag: (range: DraggedRange) => void;
}

/** One page of the calendar, rendered by FullCalendar. */
export function EventCalendar(props: EventCalendarProps) {
  const { view, date, events, isComplete, onEventClick, onDrag } = props;
  const { translate } = useTranslation();
  // Keeps the same array while the events are unchanged, so other renders don't make FullCalendar
  // read them again.
  const inputs = useMemo(() => events.map(toEventInput), [events]);
  // Also part of each calendar's key. FullCalendar reads `initialDate` and `initialView` only when
  // it mounts, so a new day or view has to mount a new one.
  const day = date.format('YYYY-MM-DD');
  const moreText = (number: number) => translate('calendar_more_events', { number });
  // Shared by the day cells and the week's header. Disabled cells are the neighbouring months'
  // days, which stay blank. The inner `date` is the cell's day and hides the page's.
  const dayHeading = ({ date, isToday, isDisabled }: DayCellInfo | DayHeaderInfo) =>
    isDisabled ? null : (
      <DayHeading date={date} isToday={isToday} eventCount={countEventsOn(date, events)} />
    );
  return (
    <Stack>
      <CalendarPalette />
      {calendarViewMap[view].map((options) => (
        <FullCalendar
          key={`${options.initialView}/${day}`}
          plugins={plugins}
          initialDate={day}
          locale={pageLanguage()}
          firstDay={date.startOf('week').day()}
          headerToolbar={false}
          height="max(70vh, 26rem)"
          events={inputs}
          eventInteractive
          eventClass="calendar-event"
          eventTitleClass="calendar-event-title"
          eventClick={({ event }) => onEventClick(Number(event.id))}
          selectable
          // A plain click creates nothing.
          selectMinDistance={5}
          select={({ start, end, view: { calendar } }) => {
            // Clears the highlight, which would otherwise remain after the drag has been handed
            // on.
            calendar.unselect();
            // Dragging from the 3rd to the 5th selects up to midnight of the 6th; a minute less
            // gives 23:59 on the 5th.
            onDrag({ start, end: dayjs(end).subtract(1, 'minute').toDate() });
          }}
          dayCellTopContent={dayHeading}
          // A single row of days has its dates in the header.
          {...(view === 'week' && {
            // `info.text` is the label FullCalendar has formatted, in the strip the short weekday.
            dayHeaderContent: (info) => (
              <StripHeading>
                {info.text}
                {dayHeading(info)}
              </StripHeading>
            ),
          })}
          allDayText={translate('calendar_all_day')}
          weekTextLong={translate('calendar_week')}
          closeHint={translate('close')}
          eventsHint={translate('events')}
          moreLinkClass="calendar-more"
          moreLinkText={moreText}
          moreLinkHint={moreText}
          noEventsContent={isComplete ? translate('calendar_no_events') : ' '}
          {...options}
        />
      ))}
    </Stack>
  );
}

/**
 * `isolation` keeps the calendar's stacking order to itself, so its layers can't rise above the
 * rest of the page. The events keep their rooms' colours in forced-colours mode.
 */
const Stack = styled.div`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  isolation: isolate;
  color: ${({ theme }) => theme.color.neutral[700]};

  .calendar-event,
  .calendar-more {
    align-items: center;
    min-height: 24px;
  }

  .calendar-event {
    cursor: pointer;
    forced-color-adjust: none;
  }

  .calendar-event-title {
    text-overflow: ellipsis;
  }

  /* The theme gives the time half of a row, which leaves a phone no room for the title. */
  .calendar-list-time {
    width: 8rem;
  }

  .calendar-list-title {
    white-space: normal;
    overflow-wrap: anywhere;
  }
`;

const StripHeading = styled.span`
  display: flex;
  flex-direction: column;
  align-items: center;
`;
