/*
 * Loads the events of one room or of all rooms and shows them in the chosen view. View and date
 * determine the page, the page determines the months to load, and the loaded events pass through
 * the room filter into the calendar. The toolbar, the toggles and the legend change that state,
 * while clicks and drags in the calendar open a post or start a new event.
 */
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useOpenPostModal } from 'app/_components/Modals/useOpenPostModal';
import { ToggleContextProvider, TogglePanel } from 'app/_components/Toggles/ToggleContext';
import { ToggleHeader } from 'app/_components/Toggles/ToggleHeader';
import { dayjs } from 'app/_helpers/dayjs';
import { weekLocale } from 'app/_helpers/weekLocale';
import { Translate, useTranslate } from 'app/_translate';
import { useCalendarDefaultViewPlugin } from 'app/plugins/CalendarDefaultView/useCalendarDefaultViewPlugin';
import { PostUpdates } from 'app/vantor/hooks/posts/subscriptions/PostUpdates';
import { Spinner } from 'lib/components/Loaders';
import { styled, T3 } from 'lib/styling';
import { useMemo, useState } from 'react';
import { CalendarLegend } from './CalendarLegend';
import { CalendarToolbar } from './CalendarToolbar';
import { CalendarViewType, CalViewIndex, monthsOf, pageOf } from './calendarPages';
import { EventCalendar } from './EventCalendar';
import { useCalendarEvents } from './useCalendarEvents';
import { useCreateNewEventPost } from './useCreateNewEventPost';

/** Which rooms are switched on. A new room switches all of them on again. */
function useToggledRooms(rooms: readonly { id: number }[]) {
  // Holds the rooms switched off rather than on, so an empty list means that all are shown.
  const [off, setOff] = useState<readonly number[]>([]);
  const [roomCount, setRoomCount] = useState(rooms.length);
  // Setting state while rendering makes React render again at once, before the children see the
  // old filter. The condition ends the loop, as the stored count then matches. Only the count is
  // compared, so fewer rooms also reset the filter.
  if (roomCount !== rooms.length) {
    setRoomCount(rooms.length);
    setOff([]);
  }
  // Keeps its identity until the rooms or the filter change, which the memoised event list in
  // `Calendar` relies on.
  const toggledRoomIds = useMemo(
    () => rooms.map(({ id }) => id).filter((id) => !off.includes(id)),
    [rooms, off],
  );
  const handleToggle = (roomId: number) =>
    setOff((ids) => (ids.includes(roomId) ? ids.filter((id) => id !== roomId) : [...ids, roomId]));
  return { toggledRoomIds, handleToggle };
}

interface CalendarViewProps {
  /** Without it, the events of all rooms. */
  roomId?: number;
}

/** The event calendar, as a screen of its own or inside a room's events page. */
export default function CalendarView({ roomId }: CalendarViewProps) {
  // Serves as both the document's title and the heading. Inside a room neither is rendered. The
  // key on the boundary below remounts the calendar for another room, so its date, chosen view and
  // filter start afresh.
  const title = useTranslate({ id: 'calendar' });
  return (
    <FailureBoundary key={roomId}>
      {roomId ? (
        <Calendar roomId={roomId} />
      ) : (
        <Screen>
          <title>{title}</title>
          <Card>
            <Title>{title}</Title>
            <Calendar />
          </Card>
        </Screen>
      )}
    </FailureBoundary>
  );
}

function Calendar({ roomId }: CalendarViewProps) {
  const { defaultView } = useCalendarDefaultViewPlugin({ roomId });
  // Until the member chooses one, it follows the plugin, which may load after the calendar.
  const [chosenView, setChosenView] = useState<CalendarViewType>();
  const view = chosenView ?? defaultView;
  // The locale travels with the date through each page turn, and decides where a week starts.
  const [date, setDate] = useState(() => dayjs().locale(weekLocale()));

  // A week from 29 January to 4 February needs both months, a day just one.
  const months = useMemo(() => monthsOf(view, date), [view, date]);
  const { data, loading, error, refetch, followPost } = useCalendarEvents(roomId, months);
  const { allEvents, eventRooms } = data;
  // Inside a room there is no legend to call `handleToggle`, so the filter lets everything
  // through.
  const { toggledRoomIds, handleToggle } = useToggledRooms(eventRooms);
  const events = useMemo(
    () => allEvents.filter(({ room }) => toggledRoomIds.includes(room.id)),
    [allEvents, toggledRoomIds],
  );
  const { first, last } = pageOf(view, date);
  // Events that overlap the page, including those that began before it; one that ends exactly as
  // it begins is left out. Taken from `allEvents`, so posts of rooms switched off are followed
  // too.
  const shown = allEvents.filter(({ start, end }) => first.isBefore(end) && last.isAfter(start));
  const { openPostModal } = useOpenPostModal();
  const { createNewEvent } = useCreateNewEventPost();

  // The order of `CalendarViewType` must match the positions in `CalViewIndex`, which select the
  // toggle and its panel.
  const toggles = Object.values(CalendarViewType).map((id) => ({
    id,
    label: <Translate id={id} />,
    onClick: () => setChosenView(id),
  }));
  // The calendar stays in place while loading and after a failure, so the member can still turn
  // pages. The spinner is the small one once there are events to look at.
  return (
    <Box>
      {shown.map(({ id }) => (
        <PostUpdates key={id} postId={id} onChange={followPost} />
      ))}
      <ToggleContextProvider defaultSelected={CalViewIndex[view]}>
        <ToggleHeader toggles={toggles} variant="fullWidth" textColor="primary" />
        {!roomId && <CalendarLegend {...{ eventRooms, toggledRoomIds, handleToggle }} />}
        <TogglePanel value={CalViewIndex[view]}>
          <CalendarToolbar view={view} date={date} onChange={setDate} />
          {Boolean(error) && (
            <LoadFailure error={error} labelId="calendar_not_loaded" onRetry={refetch} />
          )}
          <EventCalendar
            view={view}
            date={date}
            events={events}
            isComplete={!loading && !error}
            onEventClick={(postId) => openPostModal({ postId })}
            onDrag={(event) => createNewEvent({ event, roomId })}
          />
        </TogglePanel>
      </ToggleContextProvider>
      {loading &&
        (allEvents.length ? (
          <Spinner isRelative size={40} text={<Translate id="loading_more_events" />} />
        ) : (
          <Spinner size={80} />
        ))}
    </Box>
  );
}

const Screen = styled.div`
  height: 100%;
  overflow-y: auto;
`;

const Card = styled.div`
  max-width: 50rem;
  min-height: 100%;
  margin: 0 auto;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

/**
 * Keeps the look of `T3` but renders a first-level heading.
 */
const Title = styled(T3.withComponent('h1'))`
  margin: 0;
  padding: 0.75rem 0.75rem 0;
`;

const Box = styled.div`
  position: relative;
  padding: 0.5rem;
`;
